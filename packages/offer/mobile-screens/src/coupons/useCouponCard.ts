/*
 * Holds what a coupon's card shares with its sheet: whether the sheet is open, whether an
 * activation is running and what the buttons do. It doesn't mark the coupon as active itself; that
 * stage is read from data on each render.
 */
import { useNotedStage } from '@zq-bc/design-system';
import { isSessionOver, messageFor, useRefInject, useSubmission } from '@zq-bc/ports';
import type { Coupon } from '@zq-bc-coupon/business-impl/contracts';
import { useState } from 'react';
import { useHomeOffer } from '../home/HomeOfferProvider';

/** What a coupon's card and the sheet with its rules do. */
export function useCouponCard(data: Coupon, startScroll: () => void, noProduct: string) {
  const coupons = useRefInject('OfferCouponController');
  const analytics = useRefInject('CouponApiAnalyticsController');
  const { notify } = useHomeOffer();
  const [areRulesShown, setRulesShown] = useState(false);
  const [isActivating, submit] = useSubmission();
  useNotedStage(data.isActivated);

  // Scrolling and the analytics event wait for the activation, so a failed one leaves the strip
  // where it is and isn't counted.
  const activate = async () => {
    try {
      await coupons.activateCoupon(data.cds);
      startScroll();
      analytics.analyticsEventActiveCoupom(data);
    } catch (error) {
      // The sheet would hide the notice.
      setRulesShown(false);
      // The end of a session gets no notice here.
      if (!isSessionOver(error)) notify(messageFor(error, 'Não foi possível ativar seu cupom'));
    }
  };
  return {
    seeRules() {
      setRulesShown(true);
      analytics.analyticsEventSeeRules(data);
    },
    rules: {
      data,
      show: areRulesShown,
      isActivated: Boolean(data.isActivated),
      isLoading: isActivating,
      onClose: () => setRulesShown(false),
      onActivatePress: () => void submit(activate),
      onSearchProductsPress() {
        setRulesShown(false);
        coupons.navigateToProduct(data.itemLevel?.cdProduto ?? noProduct);
        analytics.analyticsEventFindoProducts(data);
      },
    },
  };
}
