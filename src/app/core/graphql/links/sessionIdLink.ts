import { randomUUID } from 'expo-crypto';
import { Container } from '../../container';
import { UserProvider } from '../../session';
import { addHeaders, preparingLink } from './preparingLink';

/** Names the shopping session and this attempt at the request. */
export const sessionIdLink = preparingLink(async operation => {
  const session = Container.get(UserProvider);
  const sessionId = session.state.sessionId ?? (await session.getSessionId());
  if (sessionId) addHeaders(operation, { 'x-trace-id': randomUUID(), 'x-session-id': sessionId });
});
