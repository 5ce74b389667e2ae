import { Container } from '../container';
import { Navigation, prefer, TAB_BAR, toPackage } from '../navigation';
import type { PageParams } from '../page';
import { AuthProvider } from './AuthProvider';
import { UserProvider } from './UserProvider';

const loginPages = /^(LoginPage|PreLoginPage|AzureAdB2cLoginPage|account\/auth\/.*)$/;

export const isLoginOpen = (): boolean => Navigation.findOpen(loginPages) !== undefined;

/**
 * Opens the login that is in charge, the account package's or the host's. `next` runs once the customer is in; without
 * it they are back where they were, or where a login that is open already leads to. A login that interrupts a purchase is
 * told what the cart holds.
 */
export function openLogin(next?: () => void, items?: PageParams<'LoginPage'>['items']): void {
  const open = Navigation.findOpen(loginPages);
  if (open && !next) {
    Navigation.navigate(open);
    return;
  }
  const isPackageInCharge = Container.get(UserProvider).enableAccountMicro4x();
  const comeBack = Navigation.keepTop();
  prefer(
    isPackageInCharge,
    toPackage('account/auth/login-screen', 'LoginNavigation', login => {
      login.navigate(() => {
        if (!next) return comeBack();
        Navigation.navigate(TAB_BAR, { screen: 'MoreMenuPage' });
        next();
      });
    }),
    () => Container.get(AuthProvider).navigateToLogin({ props: { onSuccess: next, items } }),
  )?.();
}
