import { LoginGuard } from '~/app/components/login-guard';
import { AppPageNavigationType, type PageList, page } from '~/app/core/page';
import { pageTitles } from '~/app/core/texts';
import { commonTheme } from '~/app/core/theme';

declare module '~/app/core/page' {
  interface Pages {
    OneClickPage: undefined;
    ZoltModalPage: undefined;
    ZoltTermsPage: undefined;
  }
}

const { Stack } = AppPageNavigationType;
const title = { text: pageTitles.loyalty };

const closeButton = {
  id: 'close',
  icon: commonTheme.asset.navBar.close,
  onTap: (pageKey: string) => void import('./OneClick').then(module => module.closeOneClick(pageKey)),
};

export const OneClickNavigation: PageList = {
  register: () => [
    page(
      {
        name: 'OneClickPage',
        navigation: Stack,
        topBar: { title, rightButtons: [closeButton] },
        deeplinkingAuth: true,
      },
      () => import('./OneClick').then(module => module.OneClick),
      LoginGuard({ popOnUnauthorized: true }),
    ),
  ],
};

export const ZoltTermsNavigation: PageList = {
  register: () => [
    page({ name: 'ZoltTermsPage', navigation: Stack, topBar: { title }, deeplinkingAuth: true }, () =>
      import('./ZoltTerms').then(module => module.ZoltTerms),
    ),
  ],
};

export const ZoltModalNavigation: PageList = {
  register: () => [
    page(
      {
        name: 'ZoltModalPage',
        navigation: Stack,
        topBar: { title, disableShadow: true },
        deeplinkingAuth: true,
      },
      () => import('./ZoltModalPage'),
    ),
  ],
};
