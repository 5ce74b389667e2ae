import type { Customer } from '../data/customers.ts';
import type { Subscription } from '../data/subscriptions.ts';
import type { PlacedOrder, State } from '../state.ts';
import { findNextOrder } from './calendar.ts';

export interface Recurring {
  sku: string | number;
  quantity: number;
  period: number;
  frequency: number;
  cpfPbm?: string | null;
}

interface Delivery {
  addressId?: string | null;
  walletId?: string | null;
}

/** Makes subscriptions of what an order's customer wants again, one for each rhythm. A second time changes nothing. */
export function subscribeOrder(
  placed: PlacedOrder,
  items: readonly Recurring[],
  { addressId, walletId }: Delivery,
  customer: Customer,
  state: State,
): void {
  if (state.subscriptions.some(({ order }) => order === placed)) return;
  const byRhythm = Map.groupBy(items, ({ period, frequency }) => `${period} ${frequency}`);
  for (const products of byRhythm.values()) {
    const { period = 1, frequency = 30 } = products[0] ?? {};
    const id = state.nextId();
    const subscription: Subscription = {
      id,
      customerId: customer.user.id,
      name: `Assinatura ${id}`,
      products: products.map(({ sku, quantity, cpfPbm }) => ({ sku: Number(sku), quantity, cpfPbm })),
      period,
      frequency,
      addressId,
      walletId,
      createdAt: placed.placedAt,
      order: placed,
      nextOrderAt: 0,
    };
    subscription.nextOrderAt = findNextOrder(placed.placedAt, subscription, state);
    state.subscriptions.push(subscription);
  }
}
