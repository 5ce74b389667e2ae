import type { Customer } from '../data/customers.ts';
import type { Subscription } from '../data/subscriptions.ts';
import type { Context } from '../resolvers/Context.ts';
import type { SubscriptionCartItemInput } from '../schema.generated.ts';
import { findNextOrder } from './calendar.ts';

interface Beginning extends Pick<Subscription, 'addressId' | 'walletId' | 'order'> {
  items: readonly SubscriptionCartItemInput[];
}

function findFreeName(customerId: number, { state }: Context): string {
  const names = state.subscriptions.filter(other => other.customerId === customerId).map(({ name }) => name);
  let number = names.length + 1;
  while (names.includes(`Assinatura ${number}`)) number += 1;
  return `Assinatura ${number}`;
}

/** Makes what a customer has bought come again: one subscription for each rhythm. */
export function beginSubscriptions(
  { items, ...common }: Beginning,
  { user }: Customer,
  context: Context,
): void {
  const { state } = context;
  const rhythms = Map.groupBy(items, ({ period, frequency }) => `${period}/${frequency}`);
  for (const together of rhythms.values()) {
    const [{ period, frequency } = { period: 1, frequency: 30 }] = together;
    const begun: Subscription = {
      ...common,
      id: state.nextId(),
      customerId: user.id,
      name: findFreeName(user.id, context),
      products: together.map(({ sku, quantity, cpfPbm }) => ({ sku: Number(sku), quantity, cpfPbm })),
      period,
      frequency,
      createdAt: Date.now(),
      nextOrderAt: 0,
    };
    begun.nextOrderAt = findNextOrder(begun.createdAt, begun, state);
    state.subscriptions.push(begun);
  }
}
