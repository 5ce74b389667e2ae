import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { AuthProvider } from '~/app/core/session';

const logins = ['LoginPage', 'PreLoginPage', 'AzureAdB2cLoginPage'];

/** Closes the recovery's last page. A recovery that began with a link has no login beneath it. */
export function returnToLogin(): void {
  Navigation.pop();
  const shown = Navigation.ref?.getCurrentRoute()?.name ?? '';
  if (!logins.includes(shown)) Container.get(AuthProvider).navigateToLogin();
}
