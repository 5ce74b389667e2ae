import { lazyScreen, type PackageMain, ScreenInfo } from '@zq-bc/ports';

type Screens = typeof import('./screens');

const entries: [route: string, name: keyof Screens, title: string, hasOwnHeader?: boolean][] = [
  ['benefit/home', 'BenefitHomeScreen', 'Meus benefícios'],
  ['benefit/faq', 'BenefitFaqScreen', 'Ajuda'],
  ['benefit/detail', 'BenefitDetailScreen', 'Detalhes do benefício'],
  ['benefit/activate', 'BenefitActivateScreen', 'Meus benefícios', true],
  ['benefit/disable', 'BenefitDisableScreen', 'Meus benefícios', true],
  ['benefit/onboarding', 'BenefitOnboardingScreen', 'Conheça seus benefícios', true],
  ['benefit/genericerror', 'BenefitGenericErrorScreen', 'Meus benefícios', true],
];

const main: PackageMain = container => {
  const writer = container.inject('NavigationMapWriter');
  const loginFirst = container.inject('LoginFirst');
  for (const [route, name, title, hasOwnHeader] of entries) {
    const screen = lazyScreen(() => import('./screens').then(module => module[name]));
    writer.addScreen(new ScreenInfo(route, loginFirst(screen), title, 'default', !hasOwnHeader));
  }
};

export default main;
