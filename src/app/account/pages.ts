import { AppPageNavigationType, type PageList, page } from '~/app/core/page';
import { loginPage } from './login/pages';

export const moreMenuTab = page(
  { name: 'MoreMenuPage', navigation: AppPageNavigationType.TabBar, header: { showLogo: true } },
  () => import('./MoreMenuPage').then(module => module.MoreMenuPage),
);

export const AccountNavigation: PageList = {
  register: () => [loginPage],
};
