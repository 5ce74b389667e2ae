import { ApolloClient, ApolloLink } from '@apollo/client';
import { ServerError, ServerParseError } from '@apollo/client/errors';
import { BaseHttpLink } from '@apollo/client/link/http';
import { compareClocks, TIME_LIMIT } from '@zq-bc/ports';
import { catchError, tap, timeout } from 'rxjs';
import { Container } from '../container';
import { AppInfoService, EnvironmentService } from '../environment';
import { createCache } from './createCache';
import { ConnectionLost } from './RequestFailure';

/** Every request ends, and one that got lost says so. */
const endingLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    catchError(error => {
      const hasAnswer = ServerError.is(error) || ServerParseError.is(error);
      throw hasAnswer ? error : new ConnectionLost(error.message, { cause: error });
    }),
    timeout(TIME_LIMIT),
  ),
);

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
      link: ApolloLink.from([...links, endingLink, clockLink, endpoints]),
      cache: createCache(),
    });
  }
}
