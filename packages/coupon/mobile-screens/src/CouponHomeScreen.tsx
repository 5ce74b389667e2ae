import { Button } from '@zq-bc/design-system';
import { useRefInject, useSubmission } from '@zq-bc/ports';
import type { HomeCouponsState, MappedCoupon } from '@zq-bc-coupon/business-impl/contracts';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { CodeField } from './components/CodeField';
import { CouponCard } from './components/CouponCard';
import { CouponScreen, NoCoupons } from './components/CouponScreen';

function HomeCoupon({ coupon }: { coupon: MappedCoupon }) {
  const items = useRefInject('CouponItemController');
  const analytics = useRefInject('CouponHomeAnalyticsController');
  const [isActivating, submit] = useSubmission();
  const { cds, couponVariant: variant, type, isActivated, buttonActiveLabel, itemLevel } = coupon;

  const activate = async () => {
    analytics.analyticsEventActiveCoupom(variant, type);
    await items.activateCoupon(cds, variant);
  };
  const findProducts = () => {
    analytics.analyticsEventFindoProducts(variant, type);
    items.findProucts(itemLevel?.cdProduto);
  };
  return (
    <CouponCard
      coupon={coupon}
      onSeeRules={() => analytics.analyticsEventSeeRules(variant, type)}
      action={
        <Button
          fullWidth
          size="small"
          styleType={isActivated ? 'conversion-secondary' : 'conversion'}
          label={buttonActiveLabel}
          accessibilityLabel={`${buttonActiveLabel}: ${coupon.title}`}
          loading={isActivating}
          onPress={isActivated ? findProducts : () => void submit(activate)}
        />
      }
    />
  );
}

/** The customer's coupons, and a field for the code of another one. */
export function CouponHomeScreen() {
  const home = useRefInject('CouponHomeController');
  const items = useRefInject('CouponItemController');
  const analytics = useRefInject('CouponHomeAnalyticsController');
  const [state, setState] = useState<HomeCouponsState>();
  useEffect(() => {
    home.subscribeState(setState);
    items.subscribeState(setState);
    void home.get();
    return () => {
      home.unsubscribeState();
      items.unsubscribeState();
    };
  }, [home, items]);

  const add = async (code: string) => {
    analytics.analyticsEventAssociate('/Meus_Cupons');
    await home.onAssociateInput(code);
  };
  return (
    <CouponScreen
      whenEmpty={<NoCoupons />}
      coupons={state?.coupons}
      told={state}
      // With another coupon in the list, the field is done with its code.
      heading={state?.enableCouponInput ? <CodeField key={state.coupons?.length} onAdd={add} /> : <View />}
      onRetry={() => home.get()}
      renderItem={coupon => <HomeCoupon coupon={coupon} />}
    />
  );
}
