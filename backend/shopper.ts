import type { Customer } from './data/customers.ts';
import type { GraphQLRequest } from './graphql.ts';
import type { State } from './state.ts';
import { tokenSubject } from './tokens.ts';

/**
 * Who shops in a session, also for questions that don't say so: whoever the last one named that can name a customer, or
 * a guest when it named nobody.
 */
export function findShopper(
  { query, variables }: GraphQLRequest,
  sessionId: string | undefined,
  { customers, sessionCustomers }: State,
): Customer | undefined {
  if (!sessionId) return undefined;
  if (query.includes('$token:')) {
    const id = Number(tokenSubject('session', String(variables?.token)));
    const customer = customers.find(({ user }) => user.id === id);
    if (customer) sessionCustomers.set(sessionId, customer);
    else sessionCustomers.delete(sessionId);
  }
  return sessionCustomers.get(sessionId);
}
