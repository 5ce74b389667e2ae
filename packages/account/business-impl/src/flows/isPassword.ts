import { type GraphQLFailure, isLost } from '@zq-bc/ports';
import type { Operations } from '../../endpoints.generated';

/** Who has not confirmed the account is refused though the password is right. */
const UNCONFIRMED = 403;

/**
 * Whether that is the customer's password by now. Each wrong one counts as a failed login, so only who has lost an answer
 * asks. Fails when nobody can be asked.
 */
export async function isPassword(
  operations: Operations,
  username: string,
  password: string,
  failure: unknown,
): Promise<boolean> {
  if (!isLost(failure)) return false;
  try {
    await operations.run('AuthenticationZQStrategy.login', { username, password, rcToken: '' });
    return true;
  } catch (error) {
    if (isLost(error)) throw error;
    const { graphQLErrors } = error as { graphQLErrors?: readonly GraphQLFailure[] };
    return graphQLErrors?.[0]?.extensions?.exception?.status === UNCONFIRMED;
  }
}
