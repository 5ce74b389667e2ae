import { captureException, type Navigator, Results } from '@zq-bc/ports';
import type { PreLoginController, UserRepository } from '../../contracts';

/** Finds out how a customer logs in, and opens that login. */
export class PreLoginControllerImpl extends Results<void> implements PreLoginController {
  constructor(
    private readonly navigator: Navigator,
    private readonly users: UserRepository,
  ) {
    super();
  }

  async isUserOnAzureWhitelist(username: string, isAwaited = () => true): Promise<void> {
    const asker = this.ask();
    try {
      const userOnAzureWhitelist = await this.users.isUserOnAzureWhitelist(username);
      if (!isAwaited()) return;
      asker.onSuccess();
      this.navigator.navigate('account/auth/login-screen', { username, userOnAzureWhitelist });
    } catch (error) {
      captureException(error);
      asker.onError();
    }
  }
}
