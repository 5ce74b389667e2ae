import type {
  AuthData,
  AuthenticationB2CStrategy,
  AuthenticationRepository,
  CallbackNavigationLoginStrategy,
} from '../../contracts';
import type { Operations } from '../Operations';

/** Exchanges what the identity service gave for a session. */
export class AuthenticationB2CStrategyImpl implements AuthenticationB2CStrategy {
  constructor(
    private readonly afterLogin: CallbackNavigationLoginStrategy,
    private readonly authentication: AuthenticationRepository,
    private readonly operations: Operations,
  ) {}

  async login(accessToken: string, code: string, closing?: AbortSignal): Promise<void> {
    const credentials = { code, accessToken };
    const { auth } = await this.operations.run<{ auth: AuthData }>(
      'AuthenticationB2CStrategy.login',
      credentials,
    );
    if (closing?.aborted) return;
    await this.authentication.setAuthData(auth);
    this.afterLogin.execute();
  }
}
