import { isUnconfirmed } from '@zq-bc-account/business-impl/contracts';
import { mutate, type RequestFailure } from '~/app/core/graphql';

/**
 * Whether that is the customer's password by now. Each wrong one counts as a failed login, so only who has lost an answer
 * asks. Fails when nobody can be asked.
 */
export async function isPassword(username: string, password: string, { isLost }: RequestFailure) {
  if (!isLost) return false;
  let failure: RequestFailure | undefined;
  const onError = (error: RequestFailure) => {
    failure = error;
  };
  const answer = await mutate('login', { username, password }, { isQuiet: true, onError });
  if (failure?.isLost) throw failure;
  return Boolean(answer) || isUnconfirmed(failure);
}
