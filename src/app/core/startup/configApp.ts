import { Container } from '../container';
import { configureClients } from '../graphql/configureClients';
import { ENCRYPTION_INITIALIZATION_VECTOR } from '../storage';
import { Localized } from '../texts';
import { APP_THEME, calmiquorTheme, calmitovTheme, ThemeFlavor } from '../theme';

/** Sets the app up for its brand and environment. */
export function configApp(environment: Record<string, string>): void {
  const flavour = environment.APP_NAME?.toLowerCase();
  Container.set(APP_THEME, flavour === ThemeFlavor.CALMIQUOR ? calmiquorTheme : calmitovTheme);
  Container.set(ENCRYPTION_INITIALIZATION_VECTOR, environment.CARD_CODE_INITIALIZATION_VECTOR ?? '');
  Localized.setStrings(flavour);
  Localized.setHtmls(flavour);
  configureClients();
}
