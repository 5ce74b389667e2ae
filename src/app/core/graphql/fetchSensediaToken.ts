import type { ApolloLink } from '@apollo/client';
import { catchError, from, type Observable, switchMap } from 'rxjs';
import { buildEnvironment } from '~/platform/buildEnvironment';
import { Base64, Utf8 } from '~/platform/ciphers';
import { Container } from '../container';
import { UserProvider } from '../session';
import { singleFlight } from '../singleFlight';
import { addHeaders } from './links/preparingLink';
import { RequestCancelled } from './RequestFailure';

const TIME_LIMIT = 30_000;

const encodeBase64 = (text: string): string => Base64.stringify(Utf8.parse(text));

export function addGatewayToken(operation: ApolloLink.Operation, token: string): void {
  addHeaders(operation, { Authorization_Sensedia: `Bearer ${token}` });
}

/** Passes a request on with a new token of the API gateway, fetched once for all that wait for one. */
export function fetchSensediaToken(
  operation: ApolloLink.Operation,
  forward: ApolloLink.ForwardFunction,
): Observable<ApolloLink.Result> {
  if (!operation.getContext().useApiGateway) return forward(operation);
  return from(requestToken()).pipe(
    catchError(cause => {
      throw new RequestCancelled('The gateway gives no token', { cause });
    }),
    switchMap(token => {
      addGatewayToken(operation, token);
      return forward(operation);
    }),
  );
}

const requestToken = singleFlight(async (): Promise<string> => {
  // Read from the build: the remote environment can't change who the app is.
  const { SENSEDIA_API_GATEWAY_USERNAME, SENSEDIA_API_GATEWAY_PASSWORD, SENSEDIA_API_GATEWAY_TOKEN_URL } =
    buildEnvironment;
  const credentials = encodeBase64(`${SENSEDIA_API_GATEWAY_USERNAME}:${SENSEDIA_API_GATEWAY_PASSWORD}`);
  const response = await fetch(SENSEDIA_API_GATEWAY_TOKEN_URL, {
    method: 'POST',
    headers: { authorization: `Basic ${credentials}`, 'content-type': 'application/x-www-form-urlencoded' },
    body: 'grant_type=client_credentials',
    signal: AbortSignal.timeout(TIME_LIMIT),
  });
  const { access_token: token } = await response.json();
  if (!response.ok || !token) throw new Error(`The gateway answered ${response.status} without a token`);
  await Container.get(UserProvider).setSensediaToken(token);
  return token;
});
