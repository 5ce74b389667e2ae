import type { QueryData } from '~/app/core/graphql';

/** An order as the back end has it; when several sellers take part, each one's share is in `childrenOrder`. */
export type Order = NonNullable<QueryData<'order-v2'>['orderV2']>;
/** One seller's share, or an order of a single seller. */
export type SellerOrder = Omit<Order, 'childrenOrder'>;
export type OrderProduct = Order['products'][number];
export type TimelineEntry = Order['statusHistoryV2'][number];

export const TimelineStatusValues = { PENDING: 'pending', SUCCESS: 'success', ERROR: 'error' } as const;

export const sellerOrders = (order: SellerOrder & { childrenOrder?: SellerOrder[] | null }): SellerOrder[] =>
  order.childrenOrder?.length ? order.childrenOrder : [order];
