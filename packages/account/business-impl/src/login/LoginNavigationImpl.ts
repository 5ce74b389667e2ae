import type { FeatureFlag, Navigator } from '@zq-bc/ports';
import type { CallbackNavigationLoginStrategy, LoginNavigation } from '../../contracts';

/**
 * Opens the login; the callback runs once the customer is in.
 * The app puts its own `LoginNavigationImplWrapper` in place of this.
 */
export class LoginNavigationImpl implements LoginNavigation {
  constructor(
    private readonly navigator: Navigator,
    private readonly afterLogin: CallbackNavigationLoginStrategy,
    private readonly flags: FeatureFlag,
  ) {}

  navigate(callback?: () => void): void {
    this.afterLogin.add(callback);
    const hasPreLogin = this.flags.get('enable_pre_login').asBoolean;
    this.navigator.navigate(hasPreLogin ? 'account/auth/pre-login-screen' : 'account/auth/login-screen');
  }
}
