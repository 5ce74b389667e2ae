import {
  type AuthenticationRepository,
  type AuthenticationZQStrategy,
  type CallbackNavigationLoginStrategy,
  isUnconfirmed,
  UnconfirmedUserException,
} from '../../contracts';
import type { Operations } from '../../endpoints.generated';

/** Logs in with CPF or e-mail and password. */
export class AuthenticationZQStrategyImpl implements AuthenticationZQStrategy {
  constructor(
    private readonly afterLogin: CallbackNavigationLoginStrategy,
    private readonly authentication: AuthenticationRepository,
    private readonly operations: Operations,
  ) {}

  async login(username: string, password: string, rcToken = '', isAwaited = () => true): Promise<void> {
    const credentials = { username, password, rcToken };
    const answer = this.operations.run('AuthenticationZQStrategy.login', credentials);
    const { login } = await answer.catch(error => {
      throw isUnconfirmed(error) ? new UnconfirmedUserException() : error;
    });
    if (!isAwaited()) return;
    if (await this.authentication.setAuthData(login, isAwaited)) this.afterLogin.execute();
  }
}
