import type { Navigator } from '@zq-bc/ports';
import type {
  CallbackNavigationLoginStrategy,
  LoginNavigation,
} from '@zq-bc-account/business-impl/contracts';
import { Navigation, TAB_BAR } from '~/app/core/navigation';
import { isOn } from '~/app/core/remote-config';

/** Opens the package's login; the callback runs after it, and not after a later one that a link has opened. */
export class LoginNavigationImplWrapper implements LoginNavigation {
  constructor(
    private readonly navigator: Navigator,
    private readonly afterLogin: CallbackNavigationLoginStrategy,
  ) {}

  navigate(callback?: () => void): void {
    const hasPreLogin = isOn('enable_bc_account_pre_login');
    this.navigator.navigate(hasPreLogin ? 'account/auth/pre-login-screen' : 'account/auth/login-screen');
    const isOpen = Navigation.watchTop();
    const goOn = () => {
      if (isOpen()) callback?.();
      else Navigation.navigate(TAB_BAR, { screen: 'MoreMenuPage' });
    };
    this.afterLogin.add(callback && goOn);
  }
}
