import { addScreens, type PackageMain } from '@zq-bc/ports';

const main: PackageMain = container => {
  addScreens(container, () => import('./screens'), [
    ['help/help-home', 'HelpHomeScreen', 'Ajuda'],
    ['help/help-webview', 'HelpWebViewScreen', 'Ajuda', { flowStart: 'help/help-home' }],
    ['help/help-privacy-policy', 'PrivacyPolicyScreen', 'Política de privacidade'],
    ['help/contact-page', 'ContactScreen', 'Central de relacionamento'],
    ['help/exchange-return-conditions', 'ExchangeReturnConditionsScreen', 'Trocas e devoluções'],
  ]);
};

export default main;
