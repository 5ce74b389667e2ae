import type { EndpointConfig, FetchAnswer, Networking } from '@zq-bc/ports';
import type {
  AuthData,
  AuthenticationB2CStrategy,
  AuthenticationRepository,
  CallbackNavigationLoginStrategy,
} from '../../contracts';

/** Exchanges what the identity service gave for a session. */
export class AuthenticationB2CStrategyImpl implements AuthenticationB2CStrategy {
  constructor(
    private readonly afterLogin: CallbackNavigationLoginStrategy,
    private readonly authentication: AuthenticationRepository,
    private readonly endpoints: EndpointConfig,
    private readonly networking: Networking,
  ) {}

  async login(accessToken: string, code: string): Promise<void> {
    const endpoint = this.endpoints.getEndpoint('AuthenticationB2CStrategy.login');
    const body = { code, accessToken };
    const { data } = await this.networking.fetch<FetchAnswer<{ auth: AuthData }>>('', { ...endpoint, body });
    await this.authentication.setAuthData(data.auth);
    this.afterLogin.execute();
  }
}
