import { ApolloLink } from '@apollo/client';
import { Container } from '../../container';
import { UserProvider } from '../../session';
import { addGatewayToken, fetchSensediaToken } from '../fetchSensediaToken';

/** Gives requests through the API gateway the gateway's own token. */
export const sensediaAppendTokenLink = new ApolloLink((operation, forward) => {
  const token = Container.get(UserProvider).getSensediaToken();
  if (!token) return fetchSensediaToken(operation, forward);
  if (operation.getContext().useApiGateway) addGatewayToken(operation, token);
  return forward(operation);
});
