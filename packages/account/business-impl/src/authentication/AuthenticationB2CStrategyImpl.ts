import type {
  AuthenticationB2CStrategy,
  AuthenticationRepository,
  CallbackNavigationLoginStrategy,
} from '../../contracts';
import type { Operations } from '../../endpoints.generated';

/** Exchanges what the identity service gave for a session. */
export class AuthenticationB2CStrategyImpl implements AuthenticationB2CStrategy {
  constructor(
    private readonly afterLogin: CallbackNavigationLoginStrategy,
    private readonly authentication: AuthenticationRepository,
    private readonly operations: Operations,
  ) {}

  async login(accessToken: string, code: string, isAwaited = () => true): Promise<void> {
    const { auth } = await this.operations.run('AuthenticationB2CStrategy.login', { code, accessToken });
    if (!isAwaited()) return;
    if (await this.authentication.setAuthData(auth, isAwaited)) this.afterLogin.execute();
  }
}
