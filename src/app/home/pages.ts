import { LoginGuard } from '~/app/components/login-guard';
import { AppPageNavigationType, type PageEntry, type PageList, page } from '~/app/core/page';
import { pageTitles } from '~/app/core/texts';
import { NewHomePage } from './NewHomePage';

declare module '~/app/core/page' {
  interface Pages {
    NewHomePage: undefined;
    FrequentlyBuyPage: undefined;
    HotpagePage: { url: string };
  }
}

const { Stack, TabBar } = AppPageNavigationType;

/** The first screen: its code comes with the app's own. */
export const homeTab: PageEntry = {
  component: NewHomePage,
  options: { name: 'NewHomePage', navigation: TabBar },
};

export const FrequentlyBuyNavigation: PageList = {
  register: () => [
    page(
      {
        name: 'FrequentlyBuyPage',
        navigation: Stack,
        showBottomBar: true,
        topBar: {
          title: { text: pageTitles.buyAgain },
          leftButtons: [{ id: 'closeOrBack', icon: 'icon.atomic.shortArrow' }],
          isVisibleCartButton: true,
        },
        deeplinkingAuth: true,
      },
      () => import('./frequently-buy/FrequentlyBuyPage'),
      LoginGuard({ popOnUnauthorized: true }),
    ),
  ],
};

export const HotpageNavigation: PageList = {
  register: () => [
    page(
      {
        name: 'HotpagePage',
        navigation: Stack,
        isPublic: true,
        deeplinkingPath: 'hotpage',
        deeplinkingRequiredParams: ['url'],
        deeplinkingParams: ['url'],
      },
      () => import('./hotpage/HotpagePage'),
    ),
  ],
};
