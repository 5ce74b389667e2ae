import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { AuthProvider } from '~/app/core/session';

/** From the choice of the way to the last page. */
const RECOVERY_PAGES = 4;
const logins = ['LoginPage', 'PreLoginPage', 'AzureAdB2cLoginPage'];

/** Closes the recovery. One that began with a link has no login beneath it. */
export function returnToLogin(): void {
  Navigation.dismissAllModals(RECOVERY_PAGES);
  const shown = Navigation.ref?.getCurrentRoute()?.name ?? '';
  if (!logins.includes(shown)) Container.get(AuthProvider).navigateToLogin();
}
