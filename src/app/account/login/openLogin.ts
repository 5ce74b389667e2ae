import { packageService } from '@zq-bc/ports';
import { Container } from '~/app/core/container';
import { Navigation, TAB_BAR } from '~/app/core/navigation';
import { AuthProvider, UserProvider } from '~/app/core/session';

/** Opens the login that is in charge, the account package's or the host's. `next` runs once the customer is in. */
export function openLogin(next?: () => void): void {
  const isPackageInCharge = Container.get(UserProvider).enableAccountMicro4x();
  const packageLogin = isPackageInCharge ? packageService('LoginNavigation') : undefined;
  if (!packageLogin) {
    Container.get(AuthProvider).navigateToLogin(next && { props: { onSuccess: next } });
    return;
  }
  packageLogin.navigate(() => {
    Navigation.navigate(TAB_BAR, { screen: 'MoreMenuPage' });
    next?.();
  });
}
