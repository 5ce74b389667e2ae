import type { Navigator } from '@zq-bc/ports';
import type { PreLoginController, UserRepository } from '../../contracts';
import { ReducerHolder } from '../ReducerHolder';

/** Finds out how a customer logs in, and opens that login. */
export class PreLoginControllerImpl extends ReducerHolder<void> implements PreLoginController {
  constructor(
    private readonly navigator: Navigator,
    private readonly users: UserRepository,
  ) {
    super();
  }

  async isUserOnAzureWhitelist(username: string, closing?: AbortSignal): Promise<void> {
    try {
      const userOnAzureWhitelist = await this.users.isUserOnAzureWhitelist(username);
      if (closing?.aborted) return;
      this.reducer?.onSuccess();
      this.navigator.navigate('account/auth/login-screen', { username, userOnAzureWhitelist });
    } catch {
      this.reducer?.onError();
    }
  }
}
