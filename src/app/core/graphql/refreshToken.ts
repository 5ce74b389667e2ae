import type { ApolloLink } from '@apollo/client';
import { windowsSettled } from '@zq-bc/design-system';
import { Container } from '../container';
import { isPageSending, Navigation } from '../navigation';
import { LocalNotifications, REMINDERS } from '../push';
import { AuthProvider, openLogin, tellExpiredSession, UserProvider } from '../session';
import { singleFlight } from '../singleFlight';
import { Localized } from '../texts';
import { LoginNeeded, RequestCancelled, RequestFailure } from './RequestFailure';

/** What becomes of the requests that waited for a new session token. */
type ReloginStatus = 'forward' | 'cancel';

/** Whether somebody has sent something from the page in front, and is still there. */
const isSending = () => isPageSending(Navigation.topKey());

/**
 * Renews the session, once for everybody who asks meanwhile. Fails when there was no real answer, and the session stays.
 */
export const refreshToken = singleFlight(async (): Promise<ReloginStatus> => {
  const session = Container.get(UserProvider);
  const customer = session.getCustomerId();
  const retoken = session.getTokenData()?.retoken;
  /** A log-out or another login has the last word. */
  const isOver = () => session.getCustomerId() !== customer || session.getTokenData()?.retoken !== retoken;
  try {
    if (!retoken) throw new RequestCancelled('The session has no refresh token');
    const renewed = await Container.get(AuthProvider).refreshToken();
    if (isOver()) return 'cancel';
    // Read now: the cart may have got its token while the answer was on its way.
    const { cartToken, pbmToken } = session.getTokenData() ?? {};
    await session.setTokenData({ ...renewed, cartToken, pbmToken });
    return 'forward';
  } catch (error) {
    if (isOver()) return 'cancel';
    if (!new RequestFailure(error).isRefusal) throw error;
    const hasReminders = (await Container.get(LocalNotifications).getScheduled(REMINDERS)).length > 0;
    // The customer's pages go, and the windows in them.
    await windowsSettled();
    if (isOver()) return 'cancel';
    const hasSent = isSending();
    await session.expire();
    if (hasSent) openLogin();
    await tellExpiredSession(hasReminders);
    return 'cancel';
  }
});

/** The mutations that renew a session never wait for a renewal themselves. */
export function isRenewal({ operationName }: ApolloLink.Operation): boolean {
  return ['relogin', 'refreshtoken'].includes(operationName?.toLowerCase() ?? '');
}

/** Gives a request the token of a renewed session, or ends it when its customer is no longer there. */
export async function renewTokenOf(operation: ApolloLink.Operation): Promise<void> {
  const session = Container.get(UserProvider);
  const customer = session.getCustomerId();
  if (customer) await refreshToken();
  // What is asked for by a tap needs a login first. Pages ask for much by themselves.
  else if (session.state.user === null && (operation.operationType === 'mutation' || isSending()))
    openLogin();
  if (!customer || session.getCustomerId() !== customer) {
    const { expiredSession, genericErrorMessage } = Localized.strings.errors;
    throw new LoginNeeded(session.state.hasExpired ? expiredSession.message : genericErrorMessage);
  }
  const token = session.getToken();
  // One operation calls it otherwise.
  const userToken = 'userToken' in operation.variables ? { userToken: token } : {};
  operation.variables = { ...operation.variables, ...userToken, token };
}
