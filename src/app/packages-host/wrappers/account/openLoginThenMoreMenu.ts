import type { LoginNavigation } from '@zq-bc-account/business-impl/contracts';
import { Navigation, TAB_BAR } from '~/app/core/navigation';

/** Opens the login, and the More menu once the customer is in. */
export function openLoginThenMoreMenu(login: LoginNavigation): void {
  login.navigate(() => Navigation.navigate(TAB_BAR, { screen: 'MoreMenuPage' }));
}
