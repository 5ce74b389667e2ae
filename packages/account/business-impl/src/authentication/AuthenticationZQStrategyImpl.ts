import type { EndpointConfig, FetchAnswer, GraphQLFailure, Networking } from '@zq-bc/ports';
import {
  type AuthData,
  type AuthenticationRepository,
  type AuthenticationZQStrategy,
  type CallbackNavigationLoginStrategy,
  UnconfirmedUserException,
} from '../../contracts';

const UNCONFIRMED = 403;

function isUnconfirmed(error: { graphQLErrors?: readonly GraphQLFailure[] }): boolean {
  return error.graphQLErrors?.[0]?.extensions?.exception?.status === UNCONFIRMED;
}

/** Logs in with CPF or e-mail and password. */
export class AuthenticationZQStrategyImpl implements AuthenticationZQStrategy {
  constructor(
    private readonly afterLogin: CallbackNavigationLoginStrategy,
    private readonly authentication: AuthenticationRepository,
    private readonly endpoints: EndpointConfig,
    private readonly networking: Networking,
  ) {}

  async login(username: string, password: string, rcToken = ''): Promise<void> {
    const endpoint = this.endpoints.getEndpoint('AuthenticationZQStrategy.login');
    const body = { username, password, rcToken };
    const answer = this.networking.fetch<FetchAnswer<{ login: AuthData }>>('', { ...endpoint, body });
    const { data } = await answer.catch(error => {
      throw isUnconfirmed(error) ? new UnconfirmedUserException() : error;
    });
    await this.authentication.setAuthData(data.login);
    this.afterLogin.execute();
  }
}
