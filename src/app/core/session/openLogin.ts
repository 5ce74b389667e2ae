import { Container } from '../container';
import { Navigation, prefer, TAB_BAR, toPackage } from '../navigation';
import type { PageParams } from '../page';
import { AuthProvider } from './AuthProvider';
import { UserProvider } from './UserProvider';

/**
 * Opens the login that is in charge, the account package's or the host's. `next` runs once the customer is in. A login
 * that interrupts a purchase is told what the cart holds.
 */
export function openLogin(next?: () => void, items?: PageParams<'LoginPage'>['items']): void {
  const isPackageInCharge = Container.get(UserProvider).enableAccountMicro4x();
  prefer(
    isPackageInCharge,
    toPackage('account/auth/login-screen', 'LoginNavigation', login => {
      login.navigate(() => {
        Navigation.navigate(TAB_BAR, { screen: 'MoreMenuPage' });
        next?.();
      });
    }),
    () => Container.get(AuthProvider).navigateToLogin({ props: { onSuccess: next, items } }),
  )?.();
}
