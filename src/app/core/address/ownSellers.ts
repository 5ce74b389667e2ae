const ownSellers = ['1', '2', 'QUOR', 'CALMITOV', 'CTOV'];

/** Whether the seller is one of the group's own stores, not a marketplace seller. */
export function sellerIsZQ(sellerId?: string | null): boolean {
  return ownSellers.includes(sellerId?.toUpperCase() ?? '');
}

/** What product events say of the seller: its name, own store or marketplace, and its name again. */
export function dimensionsSellerAnalytics(sellerId?: string | null, sellerName?: string | null) {
  return sellerIsZQ(sellerId) ? (['ZQ', '1p', 'ZQ'] as const) : ([sellerName, '3p', sellerName] as const);
}
