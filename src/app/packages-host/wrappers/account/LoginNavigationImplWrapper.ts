import type { Navigator } from '@zq-bc/ports';
import type {
  CallbackNavigationLoginStrategy,
  LoginNavigation,
} from '@zq-bc-account/business-impl/contracts';
import { isOn } from '~/app/core/remote-config';

/** Opens the package's login; the callback runs after it. */
export class LoginNavigationImplWrapper implements LoginNavigation {
  constructor(
    private readonly navigator: Navigator,
    private readonly afterLogin: CallbackNavigationLoginStrategy,
  ) {}

  navigate(callback?: () => void): void {
    this.afterLogin.add(callback);
    const hasPreLogin = isOn('enable_bc_account_pre_login');
    this.navigator.navigate(hasPreLogin ? 'account/auth/pre-login-screen' : 'account/auth/login-screen');
  }
}
