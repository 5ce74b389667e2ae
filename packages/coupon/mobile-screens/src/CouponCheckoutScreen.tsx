import { useRefInject } from '@zq-bc/ports';
import type { CupomCheckoutState } from '@zq-bc-coupon/business-impl/contracts';
import { useEffect, useState } from 'react';
import { CodeField } from './components/CodeField';
import { CouponCard } from './components/CouponCard';
import { CouponScreen } from './components/CouponScreen';

/** The coupons that hold for the order, and a field for the code of another one. */
export function CouponCheckoutScreen() {
  const checkout = useRefInject('CouponCheckoutController');
  const analytics = useRefInject('CouponHomeAnalyticsController');
  const [state, setState] = useState<CupomCheckoutState>();
  useEffect(() => {
    checkout.subscribeState(setState);
    void checkout.get();
    return () => checkout.unsubscribeState();
  }, [checkout]);

  const add = async (code: string) => {
    analytics.analyticsEventAssociate('/checkout');
    await checkout.onAssociateInput(code);
  };
  return (
    <CouponScreen
      coupons={state?.cuponActivated}
      told={state}
      heading={<CodeField key={state?.cuponActivated.length} onAdd={add} />}
      renderItem={coupon => <CouponCard coupon={coupon} />}
    />
  );
}
