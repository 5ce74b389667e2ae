import { isOwnSeller } from '@zq-bc/ports';

export const sellerIsZQ = isOwnSeller;

/** What product events say of the seller: its name, own store or marketplace, and its name again. */
export function dimensionsSellerAnalytics(sellerId?: string | null, sellerName?: string | null) {
  return sellerIsZQ(sellerId) ? (['ZQ', '1p', 'ZQ'] as const) : ([sellerName, '3p', sellerName] as const);
}
