import type { LoginNavigation } from '@zq-bc-account/business-impl/contracts';
import { Navigation, TAB_BAR } from '~/app/core/navigation';

/** Opens the login, and the More menu once the customer is in; or goes back to the login that they have come from. */
export function openLoginThenMoreMenu(login: LoginNavigation): void {
  const open = Navigation.findOpen(/^account\/auth\//);
  if (open) Navigation.navigate(open);
  else login.navigate(() => Navigation.navigate(TAB_BAR, { screen: 'MoreMenuPage' }));
}
