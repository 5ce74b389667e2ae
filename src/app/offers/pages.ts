import { LoginGuard } from '~/app/components/login-guard';
import { AppPageNavigationType, type PageList, page } from '~/app/core/page';
import { pageTitles } from '~/app/core/texts';
import type { ConsentDoneParams } from './consent/LgpdDonePage';
import type { TopicParams } from './consent/LgpdInfoDetailPage';
import type { ConsentParams } from './consent/LgpdPage';
import { leaveConsents } from './consent/leaveConsents';
import type { CouponSheetParams } from './coupons/CouponBottomSheet';
import type { CouponPageParams } from './coupons/HomeCouponPage';

declare module '~/app/core/page' {
  interface Pages {
    /** `section` is the one to begin with, by its title or its place. */
    offer: { section?: string };
    ZivoActivatedListPage: undefined;
    'Meus Cupons': CouponPageParams;
    CouponBottomSheet: CouponSheetParams;
    LgpdPage: ConsentParams;
    LgpdInfoDetailPage: TopicParams;
    LgpdDonePage: ConsentDoneParams;
  }
}

const { Overlay, Stack, TabBar } = AppPageNavigationType;

export const offersTab = page(
  {
    name: 'offer',
    navigation: TabBar,
    deeplinkingPath: 'ZivoPageTab',
    deeplinkingParams: ['section'],
    deeplinkingAuth: true,
    header: { showLogo: true, showShadowIOS: true, showCart: true },
  },
  () => import('./page/ZivoNewPage').then(module => module.ZivoNewPage),
);

export const ZivoNavigation: PageList = {
  register: () => [
    page(
      {
        name: 'ZivoActivatedListPage',
        navigation: Stack,
        showBottomBar: true,
        topBar: { title: { text: pageTitles.activeOffers } },
        deeplinkingAuth: true,
      },
      () => import('./page/ZivoActivatedListPage'),
      LoginGuard({ popOnUnauthorized: true }),
    ),
    offersTab,
  ],
};

export const HomeCouponNavigation: PageList = {
  register: () => [
    page(
      {
        name: 'Meus Cupons',
        navigation: Stack,
        showBottomBar: true,
        topBar: { title: { text: pageTitles.coupons } },
        deeplinkingPath: 'mycoupons',
        deeplinkingAuth: true,
        deeplinkingParams: [],
      },
      () => import('./coupons/HomeCouponPage').then(module => module.HomeCouponPage),
    ),
    page(
      { name: 'CouponBottomSheet', navigation: Overlay, deeplinkingParams: [] },
      () => import('./coupons/CouponBottomSheet'),
    ),
  ],
};

export const LgpdNavigation: PageList = {
  register: () => [
    page(
      {
        name: 'LgpdPage',
        navigation: Stack,
        showBottomBar: true,
        topBar: {
          title: { text: pageTitles.consents },
          leftButtons: [{ id: 'goBack', onTap: leaveConsents }],
        },
        deeplinkingAuth: true,
        deeplinkingParams: [],
      },
      () => import('./consent/LgpdPage'),
    ),
    page(
      {
        name: 'LgpdInfoDetailPage',
        navigation: Stack,
        topBar: { title: { text: pageTitles.dataUse } },
        deeplinkingParams: [],
      },
      () => import('./consent/LgpdInfoDetailPage'),
    ),
    page(
      {
        name: 'LgpdDonePage',
        navigation: Stack,
        topBar: { title: { text: pageTitles.consents }, hideBackButton: true },
        deeplinkingParams: [],
      },
      () => import('./consent/LgpdDonePage'),
    ),
  ],
};
