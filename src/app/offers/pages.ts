import { AppPageNavigationType, page } from '~/app/core/page';

declare module '~/app/core/page' {
  interface Pages {
    offer: undefined;
  }
}

export const offersTab = page(
  {
    name: 'offer',
    navigation: AppPageNavigationType.TabBar,
    header: { showLogo: true, showShadowIOS: true, showCart: true },
  },
  () => import('./OffersPage').then(module => module.OffersPage),
);
