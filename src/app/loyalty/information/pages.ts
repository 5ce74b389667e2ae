import { LoginGuard } from '~/app/components/login-guard';
import { AppPageNavigationType, type PageList, page } from '~/app/core/page';
import { pageTitles } from '~/app/core/texts';

declare module '~/app/core/page' {
  interface Pages {
    'Seleção de Produtos': undefined;
    Mechanic2A: undefined;
    Mechanic2B: undefined;
    Mechanic3: { id: number; question: string; answer: string };
    RegulationZoltViewerPage: undefined;
  }
}

const { Stack } = AppPageNavigationType;
const titled = (text: string) => ({ title: { text } });

export const Mechanic1Navigation: PageList = {
  register: () => [
    page({ name: 'Seleção de Produtos', navigation: Stack, topBar: titled(pageTitles.loyaltyProducts) }, () =>
      import('./Mechanic1').then(module => module.Mechanic1),
    ),
  ],
};

export const Mechanic2Navigation: PageList = {
  register: () => [
    page({ name: 'Mechanic2A', navigation: Stack, topBar: titled(pageTitles.questions) }, () =>
      import('./Mechanic2').then(module => module.Mechanic2),
    ),
  ],
};

export const Mechanic3Navigation: PageList = {
  register: () => [
    page(
      { name: 'Mechanic3', navigation: Stack, topBar: titled(pageTitles.questions) },
      () => import('./Mechanic3'),
    ),
  ],
};

export const Mechanic2BNavigation: PageList = {
  register: () => [
    page(
      { name: 'Mechanic2B', navigation: Stack, topBar: titled(pageTitles.contactUs) },
      () => import('./Mechanic2B'),
    ),
  ],
};

export const RegulationZoltViewerNavigation: PageList = {
  register: () => [
    page(
      {
        name: 'RegulationZoltViewerPage',
        navigation: Stack,
        topBar: titled(pageTitles.regulation),
        deeplinkingAuth: true,
      },
      () => import('./RegulationZoltViewerPage'),
      LoginGuard({ popOnUnauthorized: true }),
    ),
  ],
};
