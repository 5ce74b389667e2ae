import { ApolloClient, ApolloLink } from '@apollo/client';
import { ServerError, ServerParseError } from '@apollo/client/errors';
import { BaseHttpLink } from '@apollo/client/link/http';
import { RetryLink } from '@apollo/client/link/retry';
import { compareClocks, TIME_LIMIT } from '@zq-bc/ports';
import { Platform } from 'react-native';
import { catchError, tap, timeout } from 'rxjs';
import { Container } from '../container';
import { AppInfoService, EnvironmentService } from '../environment';
import { createCache } from './createCache';
import { ConnectionLost } from './RequestFailure';

const hasAnswer = (error: unknown) => ServerError.is(error) || ServerParseError.is(error);

/** Every request ends, and one that got lost says so. */
const endingLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    catchError(error => {
      throw hasAnswer(error) ? error : new ConnectionLost(error.message, { cause: error });
    }),
    timeout(TIME_LIMIT),
  ),
);

/**
 * Android itself repeats nothing that breaks with the line, or meets a connection that the server has closed. Only a
 * question may go out twice.
 */
const retryLink = new RetryLink({
  delay: () => 0,
  attempts: (count, { operationType }, error) =>
    Platform.OS === 'android' && count === 1 && operationType === 'query' && !hasAnswer(error),
});

const clockLink = new ApolloLink((operation, forward) => {
  const asked = Date.now();
  const compare = () => compareClocks(operation.getContext().response?.headers.get('date'), asked);
  return forward(operation).pipe(tap({ next: compare, error: compare }));
});

export class ApolloClientBuilderService {
  private readonly environment = Container.get(EnvironmentService);

  /** A client whose requests pass the links in their order and end at the gateway or at the base URL. */
  build(baseUrl: string, links: ApolloLink[]): ApolloClient {
    const headers = {
      // Asked for this type, the back end's errors keep their HTTP status.
      accept: 'application/json',
      'x-app-version': AppInfoService.getVersion(),
      'x-api-key': this.environment.getString('API_KEY'),
    };
    const endpoint = (url: string) => new BaseHttpLink({ uri: `${url}graphql`, headers });
    const endpoints = ApolloLink.split(
      operation => operation.getContext().useApiGateway === true,
      endpoint(this.environment.getString('SENSEDIA_API_GATEWAY_BASE_URL')),
      endpoint(baseUrl),
    );
    return new ApolloClient({
      link: ApolloLink.from([...links, endingLink, retryLink, clockLink, endpoints]),
      cache: createCache(),
    });
  }
}
