import { useEffect, useEffectEvent } from 'react';
import { sanitize } from '../../core/sanitize';
import { useAnalytics } from '../../providers/AnalyticsProvider';
import { useStoreRate } from '../../providers/StoreRateProvider';
import type { itemAnalitycs } from './itemAnalitycs';

interface Purchase {
  page: string;
  voucherNumber?: string;
  seller: string;
  items: ReturnType<typeof itemAnalitycs>[];
}

/** Reports an exchange when its success page opens, and asks the member what they think of the app. */
export function usePurchaseReport({ page, voucherNumber, seller, items }: Purchase): void {
  const { trackScreenView, trackLogExtraEvent, logPurchase } = useAnalytics();
  const { rateInApp } = useStoreRate();

  const report = useEffectEvent(() => {
    void trackScreenView('page_view', page);
    const purchase = {
      value: undefined,
      currency: 'BRL',
      shipping: undefined,
      transaction_id: voucherNumber,
      metric1: undefined,
      dimension4: sanitize(seller),
      items: items.map(item => ({ ...item, coupon: undefined })),
    };
    void trackLogExtraEvent('purchase', purchase);
    // The shop around hears of it, too.
    void logPurchase(purchase);
    rateInApp().catch(() => {});
  });
  useEffect(() => report(), []);
}
