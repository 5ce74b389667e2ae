const ownSellers = ['1', '2', 'QUOR', 'CALMITOV', 'CTOV'];

/** Whether the seller is one of the group's own stores, not a marketplace seller. */
export const isOwnSeller = (sellerId?: string | null): boolean =>
  ownSellers.includes(sellerId?.toUpperCase() ?? '');
