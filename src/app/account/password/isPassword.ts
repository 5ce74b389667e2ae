import { mutate, type RequestFailure } from '~/app/core/graphql';

/** Who has not confirmed the account is refused though the password is right. */
const UNCONFIRMED = 403;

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
  return Boolean(answer) || failure?.graphQLErrors[0]?.extensions?.exception?.status === UNCONFIRMED;
}
