import { AppPageNavigationType, page } from '~/app/core/page';

export const ordersTab = page(
  {
    name: 'OrderListPageThemed',
    navigation: AppPageNavigationType.TabBar,
    header: { showLogo: true, showShadowIOS: true },
  },
  () => import('./OrderListPage').then(module => module.OrderListPage),
);
