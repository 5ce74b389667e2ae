/*
 * Checks and saves the products a session wants to subscribe to, and tells which of them are
 * subscribed. Two maps in the shared state link session to token and token to items.
 */
import { randomUUID } from 'node:crypto';
import { findProduct } from '../data/products.ts';
import { serviceError } from '../errors.ts';
import type {
  MutationSaveSubscriptionCartArgs,
  SubscriptionCart,
  SubscriptionCartItemInput,
} from '../schema.generated.ts';
import type { Context } from './Context.ts';

const MOST_UNITS = 30;
const frequencies = [30, 60, 90];

function check({ sku, quantity, period, frequency }: SubscriptionCartItemInput): void {
  // An unknown sku is refused like one that can't be signed.
  if (!findProduct(Number(sku))?.isSignable) throw serviceError('Este produto não pode ser assinado.');
  const isPossible = quantity >= 1 && quantity <= MOST_UNITS && period >= 1 && period <= 4;
  if (!isPossible || !frequencies.includes(frequency)) throw serviceError('Escolha de novo quando receber.');
}

function saveSubscriptionCart(
  { items, subscriptionTokenCart: held }: MutationSaveSubscriptionCartArgs,
  { state, sessionId = '' }: Context,
): SubscriptionCart {
  // All items are checked before anything is stored, so a refusal leaves the earlier cart
  // untouched.
  items.forEach(check);
  // A token that the state doesn't know is replaced by a new one.
  const subscriptionTokenCart = held && state.subscriptionCarts.has(held) ? held : randomUUID();
  state.subscriptionCarts.set(subscriptionTokenCart, items);
  state.sessionSubscriptions.set(sessionId, subscriptionTokenCart);
  return { subscriptionTokenCart };
}

/** What of the session's cart comes again: it has the subscription's price from the first order on. */
export function findSubscribed({ state, sessionId = '' }: Context): ReadonlySet<number> {
  // A session that saved nothing gives an empty set.
  const items = state.subscriptionCarts.get(state.sessionSubscriptions.get(sessionId) ?? '') ?? [];
  return new Set(items.map(({ sku }) => Number(sku)));
}

export const subscriptionCartMutations = { saveSubscriptionCart };
