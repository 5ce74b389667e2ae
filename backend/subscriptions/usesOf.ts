import type { Customer } from '../data/customers.ts';
import type { Subscription } from '../data/subscriptions.ts';
import type { Address, AddressSubscription } from '../schema.generated.ts';
import type { State } from '../state.ts';

interface Uses {
  isInActiveSubscription: boolean;
  subscriptions: AddressSubscription[];
}

/** The customer's subscriptions that an address or a card serves. */
export function usesOf(
  customer: Customer,
  serves: (subscription: Subscription) => boolean,
  state: State,
): Uses {
  const subscriptions = state.subscriptions
    .filter(subscription => subscription.customerId === customer.user.id && serves(subscription))
    .map(({ id, name }) => ({ id: String(id), name }));
  return { isInActiveSubscription: subscriptions.length > 0, subscriptions };
}

/** The customer's addresses as they may know them: with what is delivered there. */
export const addressesOf = (customer: Customer, state: State): Address[] =>
  customer.addresses.map(address => ({
    ...address,
    ...usesOf(customer, ({ addressId }) => addressId === address.id, state),
  }));
