import type { Customer } from '../data/customers.ts';
import { type Activity, createAccount, type LoyaltyAccount } from '../data/loyalty/accounts.ts';
import type { State } from '../state.ts';

/** What the programme keeps of a customer, from the first question on */
export function accountOf(state: State, customer: Customer): LoyaltyAccount {
  const known = state.loyaltyAccounts.get(customer.user.id);
  if (known) return known;
  const account = createAccount(customer);
  state.loyaltyAccounts.set(customer.user.id, account);
  return account;
}

/** Moves points and writes it into the member's statement. */
export function movePoints(state: State, customer: Customer, activity: Omit<Activity, 'at'>): void {
  const { activities } = accountOf(state, customer);
  if (!customer.loyalty) throw new Error(`${customer.user.name} has no points`);
  customer.loyalty.points += activity.points;
  activities.unshift({ at: Date.now(), ...activity });
}
