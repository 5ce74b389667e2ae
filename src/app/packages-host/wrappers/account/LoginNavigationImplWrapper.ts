import type { Navigator } from '@zq-bc/ports';
import type {
  CallbackNavigationLoginStrategy,
  LoginNavigation,
} from '@zq-bc-account/business-impl/contracts';
import { Container } from '~/app/core/container';
import { RemoteConfigService } from '~/app/core/remote-config';

/** Opens the package's login; the callback runs after it. */
export class LoginNavigationImplWrapper implements LoginNavigation {
  private readonly remoteConfig = Container.get(RemoteConfigService);

  constructor(
    private readonly navigator: Navigator,
    private readonly afterLogin: CallbackNavigationLoginStrategy,
  ) {}

  navigate(callback?: () => void): void {
    this.afterLogin.add(callback);
    const hasPreLogin = this.remoteConfig.getBoolean('enable_bc_account_pre_login');
    this.navigator.navigate(hasPreLogin ? 'account/auth/pre-login-screen' : 'account/auth/login-screen');
  }
}
