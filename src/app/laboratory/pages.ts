import { BRAND_TOKENS } from '@zq-bc/design-system';
import { AppPageNavigationType, type PageList, page } from '~/app/core/page';
import { pageTitles } from '~/app/core/texts';
import { commonTheme, hues } from '~/app/core/theme';
import type { PbmSignUpParams } from './sign-up/PbmSignUpPage';

declare module '~/app/core/page' {
  interface Pages {
    PbmListPage: undefined;
    PbmSignUpPage: PbmSignUpParams;
    PbmDetailPage: undefined;
  }
}

const { Stack } = AppPageNavigationType;

export const PbmNavigation: PageList = {
  register: () => [
    page(
      {
        name: 'PbmListPage',
        navigation: Stack,
        topBar: { title: { text: pageTitles.laboratories } },
        showBottomBar: true,
        deeplinkingAuth: true,
      },
      () => import('./list/PbmListPage'),
    ),
    page(
      {
        name: 'PbmSignUpPage',
        navigation: Stack,
        topBar: { title: { text: pageTitles.laboratorySignUp } },
        showBottomBar: true,
        deeplinkingParams: [],
      },
      () => import('./sign-up/PbmSignUpPage'),
    ),
  ],
};

export const BannerPbmNavigation: PageList = {
  register: () => [
    page(
      {
        name: 'PbmDetailPage',
        navigation: Stack,
        topBar: {
          leftButtons: [
            {
              id: 'closeOrBack',
              icon: commonTheme.asset.navBar.backPbm,
              color: BRAND_TOKENS.colorContent900,
            },
          ],
          backgroundIsInverted: true,
          background: { color: hues.laboratories },
        },
      },
      () => import('./home/PbmDetailPage'),
    ),
  ],
};
