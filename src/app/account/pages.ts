import { AppPageNavigationType, page } from '~/app/core/page';

export const moreMenuTab = page(
  { name: 'MoreMenuPage', navigation: AppPageNavigationType.TabBar, header: { showLogo: true } },
  () => import('./MoreMenuPage').then(module => module.MoreMenuPage),
);
