import { Button } from '@zq-bc/design-system';
import { useLoaded, useRefInject } from '@zq-bc/ports';
import { useState } from 'react';
import { View } from 'react-native';
import { CodeField } from './components/CodeField';
import { CouponCard } from './components/CouponCard';
import { CouponScreen, Coupons } from './components/CouponScreen';
import { useTold } from './components/useTold';

/** The coupons that hold for the order, and a field for the code of another one. */
export function CouponCheckoutScreen() {
  const checkout = useRefInject('CouponCheckoutController');
  const analytics = useRefInject('CouponHomeAnalyticsController');
  const coupons = useRefInject('CouponController');
  const { showMyCoupons } = useRefInject('ConstantsFactory').constants;
  const [told, notice] = useTold(checkout);
  // A state with an error has the coupons of the last good load, and none before the first.
  const [isLoaded, setLoaded] = useState(false);
  if (told && !told.error && !isLoaded) setLoaded(true);
  // The customer may come back from their coupons, where they have activated one.
  const { loading, retry } = useLoaded(() => checkout.get());

  const add = async (code: string) => {
    analytics.analyticsEventAssociate('/checkout');
    await checkout.onAssociateInput(code);
  };
  const load = { error: loading ? undefined : '', loading, retry };
  return (
    <CouponScreen
      load={{ ...load, data: told?.cuponActivated }}
      notice={notice}
      whenEmpty={isLoaded ? undefined : <Coupons load={load}>{() => null}</Coupons>}
      heading={
        <View style={{ gap: 8 }}>
          <CodeField key={told?.cuponActivated.length} onAdd={add} />
          <Button fullWidth styleType="ghost" label={showMyCoupons} onPress={() => coupons.start('more')} />
        </View>
      }
      renderItem={coupon => <CouponCard coupon={coupon} />}
    />
  );
}
