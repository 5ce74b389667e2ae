import { AppPageNavigationType, page } from '~/app/core/page';

declare module '~/app/core/page' {
  interface Pages {
    OrderListPage: undefined;
    OrderListPageThemed: undefined;
  }
}

export const ordersTab = page(
  {
    name: 'OrderListPageThemed',
    navigation: AppPageNavigationType.TabBar,
    header: { showLogo: true, showShadowIOS: true },
  },
  () => import('./OrderListPage').then(module => module.OrderListPage),
);
