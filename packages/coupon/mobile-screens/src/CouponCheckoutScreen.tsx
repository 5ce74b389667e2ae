import { Button } from '@zq-bc/design-system';
import { useRefInject } from '@zq-bc/ports';
import type { CupomCheckoutState } from '@zq-bc-coupon/business-impl/contracts';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { CodeField } from './components/CodeField';
import { CouponCard } from './components/CouponCard';
import { CouponScreen, LoadFailure } from './components/CouponScreen';

/** The coupons that hold for the order, and a field for the code of another one. */
export function CouponCheckoutScreen() {
  const checkout = useRefInject('CouponCheckoutController');
  const analytics = useRefInject('CouponHomeAnalyticsController');
  const coupons = useRefInject('CouponController');
  const { showMyCoupons } = useRefInject('ConstantsFactory').constants;
  const [state, setState] = useState<CupomCheckoutState>();
  // A state with an error has the coupons of the last good load, and none before the first.
  const [isLoaded, setLoaded] = useState(false);
  useEffect(() => {
    checkout.subscribeState(told => {
      setState(told);
      if (!told.error) setLoaded(true);
    });
    return () => checkout.unsubscribeState();
  }, [checkout]);
  // The customer may come back from their coupons, where they have activated one.
  useRefInject('ScreenNavHook').useFocusEffect(() => void checkout.get(), []);

  const add = async (code: string) => {
    analytics.analyticsEventAssociate('/checkout');
    await checkout.onAssociateInput(code);
  };
  return (
    <CouponScreen
      coupons={state?.cuponActivated}
      told={state}
      whenEmpty={isLoaded ? undefined : <LoadFailure onRetry={() => checkout.get()} />}
      heading={
        <View style={{ gap: 8 }}>
          <CodeField key={state?.cuponActivated.length} onAdd={add} />
          <Button fullWidth styleType="ghost" label={showMyCoupons} onPress={() => coupons.start('more')} />
        </View>
      }
      renderItem={coupon => <CouponCard coupon={coupon} />}
    />
  );
}
