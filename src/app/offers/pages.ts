import { LoginGuard } from '~/app/account';
import { AppPageNavigationType, type PageList, page } from '~/app/core/page';

declare module '~/app/core/page' {
  interface Pages {
    /** `section` is the title of the one to begin with. */
    offer: { section?: string };
    ZivoActivatedListPage: undefined;
  }
}

export const offersTab = page(
  {
    name: 'offer',
    navigation: AppPageNavigationType.TabBar,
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
        navigation: AppPageNavigationType.Stack,
        showBottomBar: true,
        topBar: { title: { text: 'Ofertas ativas' } },
        deeplinkingAuth: true,
      },
      () => import('./page/ZivoActivatedListPage').then(module => module.ZivoActivatedListPage),
      LoginGuard({ popOnUnauthorized: true }),
    ),
    offersTab,
  ],
};
