import type { Customer } from '../data/customers.ts';
import type { Subscription } from '../data/subscriptions.ts';
import { groupBy } from '../groupBy.ts';
import type { PlacedOrder, State } from '../state.ts';
import { findNextOrder, today } from './calendar.ts';

interface Recurring {
  sku: string | number;
  quantity: number;
  period: number;
  frequency: number;
  cpfPbm?: string | null;
}

interface Beginning extends Pick<Subscription, 'addressId' | 'walletId'> {
  order: PlacedOrder;
  items: readonly Recurring[];
}

function findFreeName(customerId: number, { subscriptions }: State): string {
  const names = subscriptions.filter(other => other.customerId === customerId).map(({ name }) => name);
  let number = names.length + 1;
  while (names.includes(`Assinatura ${number}`)) number += 1;
  return `Assinatura ${number}`;
}

/** Makes what an order's customer wants again come again: one subscription for each rhythm. A second time changes nothing. */
export function beginSubscriptions(
  { order, items, addressId, walletId }: Beginning,
  { user }: Customer,
  state: State,
): void {
  if (state.subscriptions.some(other => other.order === order)) return;
  const rhythms = groupBy(items, ({ period, frequency }) => `${period}/${frequency}`);
  for (const together of rhythms.values()) {
    const [{ period, frequency } = { period: 1, frequency: 30 }] = together;
    const begun: Subscription = {
      id: state.nextId(),
      customerId: user.id,
      name: findFreeName(user.id, state),
      products: together.map(({ sku, quantity, cpfPbm }) => ({ sku: Number(sku), quantity, cpfPbm })),
      period,
      frequency,
      addressId,
      walletId,
      order,
      createdAt: order.placedAt,
      nextOrderAt: 0,
    };
    begun.nextOrderAt = findNextOrder(begun.createdAt, begun, today(state));
    state.subscriptions.push(begun);
  }
}
