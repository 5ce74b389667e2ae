import { Container } from '../container';
import { configureClients } from '../graphql/configureClients';
import { RemoteConfigService } from '../remote-config';
import { ENCRYPTION_INITIALIZATION_VECTOR } from '../storage';
import { Localized } from '../texts';
import { APP_THEME, calmiquorTheme, calmitovTheme, ThemeFlavor } from '../theme';

/** Sets the app up for its brand and environment. All but the remote config is in place at once. */
export async function configApp(environment: Record<string, string>): Promise<void> {
  const flavour = environment.APP_NAME?.toLowerCase();
  Container.set(APP_THEME, flavour === ThemeFlavor.CALMIQUOR ? calmiquorTheme : calmitovTheme);
  Container.set(ENCRYPTION_INITIALIZATION_VECTOR, environment.CARD_CODE_INITIALIZATION_VECTOR ?? '');
  Localized.setStrings(flavour);
  Localized.setHtmls(flavour);
  configureClients();
  // Without a connection the configuration of the last start holds, or the defaults.
  await Container.get(RemoteConfigService)
    .fetchAndActivate()
    .catch(() => {});
}
