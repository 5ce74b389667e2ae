import type { ApolloLink } from '@apollo/client';
import { Container } from '../container';
import { FlashMessageDuration, FlashMessageService, FlashMessageType } from '../messages';
import { AuthProvider, UserProvider } from '../session';
import { singleFlight } from '../singleFlight';
import { Localized } from '../texts';
import { RequestCancelled, RequestFailure } from './RequestFailure';

/** What becomes of the requests that waited for a new session token. */
type ReloginStatus = 'forward' | 'cancel';

/** Renews the session, once for everybody who asks meanwhile. Fails only when the renewal got lost on its way. */
export const refreshToken = singleFlight(async (): Promise<ReloginStatus> => {
  const session = Container.get(UserProvider);
  const customer = session.state.user?.id;
  const hasChanged = () => session.state.user?.id !== customer;
  try {
    if (!session.getTokenData()?.retoken) throw new Error('The session has no refresh token');
    const renewed = await Container.get(AuthProvider).refreshToken();
    if (hasChanged()) return 'cancel';
    // Read now: the cart may have got its token while the answer was on its way.
    const { cartToken, pbmToken } = session.getTokenData() ?? {};
    await session.setTokenData({ ...renewed, cartToken, pbmToken });
    return 'forward';
  } catch (error) {
    if (new RequestFailure(error).isLost) throw error;
    if (hasChanged()) return 'cancel';
    await session.logout();
    showExpiredSession();
    return 'cancel';
  }
});

function showExpiredSession(): void {
  const { message, loginButton } = Localized.strings.errors.expiredSession;
  FlashMessageService.show({
    type: FlashMessageType.Error,
    message,
    link: loginButton,
    messageDuration: FlashMessageDuration.Long,
    onLinkTap: () => Container.get(AuthProvider).navigateToLogin(),
  });
}

/** The mutations that renew a session never wait for a renewal themselves. */
export function isRenewal({ operationName }: ApolloLink.Operation): boolean {
  return ['relogin', 'refreshtoken'].includes(operationName?.toLowerCase() ?? '');
}

/** Gives a request the token of a renewed session, or ends it when the session is over. */
export async function renewTokenOf(operation: ApolloLink.Operation): Promise<void> {
  if ((await refreshToken()) === 'cancel') throw new RequestCancelled('The session is over');
  operation.variables = { ...operation.variables, token: Container.get(UserProvider).getToken() };
}
