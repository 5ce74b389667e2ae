import { Container } from '../../container';
import { UserProvider } from '../../session';
import { isRenewal, renewTokenOf } from '../refreshToken';
import { mentionsToken, toKey } from '../toKey';
import { preparingLink } from './preparingLink';

/** Renews an expired session before a request that needs it goes out. */
export const retokenLink = preparingLink(async operation => {
  const session = Container.get(UserProvider);
  const needsSession = session.isLogged() && session.isExpiredSession() && mentionsToken(toKey(operation));
  if (needsSession && !isRenewal(operation)) await renewTokenOf(operation);
});
