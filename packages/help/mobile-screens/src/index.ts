import { lazyScreen, type PackageMain, ScreenInfo } from '@zq-bc/ports';

type Screens = typeof import('./screens');

const screens: [route: string, name: keyof Screens, title: string][] = [
  ['help/help-home', 'HelpHomeScreen', 'Ajuda'],
  ['help/help-webview', 'HelpWebViewScreen', 'Ajuda'],
  ['help/help-privacy-policy', 'PrivacyPolicyScreen', 'Política de privacidade'],
  ['help/contact-page', 'ContactScreen', 'Central de relacionamento'],
  ['help/exchange-return-conditions', 'ExchangeReturnConditionsScreen', 'Trocas e devoluções'],
];

const main: PackageMain = container => {
  const writer = container.inject('NavigationMapWriter');
  for (const [route, name, title] of screens) {
    const screen = lazyScreen(() => import('./screens').then(module => module[name]));
    writer.addScreen(new ScreenInfo(route, screen, title, 'default', true));
  }
};

export default main;
