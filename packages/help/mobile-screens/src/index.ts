import { type PackageMain, ScreenInfo } from '@zq-bc/ports';
import { ContactScreen } from './screens/ContactScreen';
import { ExchangeReturnConditionsScreen } from './screens/ExchangeReturnConditionsScreen';
import { HelpHomeScreen } from './screens/HelpHomeScreen';
import { HelpWebViewScreen } from './screens/HelpWebViewScreen';
import { PrivacyPolicyScreen } from './screens/PrivacyPolicyScreen';

const group = 'default';

const main: PackageMain = container => {
  container
    .inject('NavigationMapWriter')
    .addScreen(new ScreenInfo('help/help-home', HelpHomeScreen, 'Ajuda', group, true))
    .addScreen(new ScreenInfo('help/help-webview', HelpWebViewScreen, 'Ajuda', group, true))
    .addScreen(
      new ScreenInfo('help/help-privacy-policy', PrivacyPolicyScreen, 'Política de privacidade', group, true),
    )
    .addScreen(new ScreenInfo('help/contact-page', ContactScreen, 'Central de relacionamento', group, true))
    .addScreen(
      new ScreenInfo(
        'help/exchange-return-conditions',
        ExchangeReturnConditionsScreen,
        'Trocas e devoluções',
        group,
        true,
      ),
    );
};

export default main;
