import type { Customer } from '../data/customers.ts';
import { sessionExpired } from '../errors.ts';
import { tokenSubject } from '../tokens.ts';
import type { Context } from './Context.ts';

type Arguments = { token?: string | null };

/** Who asks, or nobody without a token. A token that no longer holds is refused. */
export function customerOf({ token }: Arguments, { state }: Context): Customer | undefined {
  if (!token) return undefined;
  const id = Number(tokenSubject('session', token));
  const customer = state.customers.find(({ user }) => user.id === id);
  if (!customer) throw sessionExpired();
  return customer;
}

export function requireCustomer(asked: Arguments, context: Context): Customer {
  const customer = customerOf(asked, context);
  if (!customer) throw sessionExpired();
  return customer;
}
