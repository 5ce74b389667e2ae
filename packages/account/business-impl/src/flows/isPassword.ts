import { isLost } from '@zq-bc/ports';
import { isUnconfirmed } from '../../contracts';
import type { Operations } from '../../endpoints.generated';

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
    return isUnconfirmed(error);
  }
}
