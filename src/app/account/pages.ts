import { AppPageNavigationType, type PageList, page } from '~/app/core/page';
import { commonStrings } from '~/app/core/texts';
import { LoginGuard } from './login/LoginGuard';
import { loginPage } from './login/pages';

const { accountEdit } = commonStrings;

export const moreMenuTab = page(
  { name: 'MoreMenuPage', navigation: AppPageNavigationType.TabBar, header: { showLogo: true } },
  () => import('./MoreMenuPage').then(module => module.MoreMenuPage),
);

export const accountEditPage = page(
  {
    name: 'AccountEditPage',
    navigation: AppPageNavigationType.Stack,
    topBar: { title: { text: accountEdit.header } },
  },
  () => import('./profile/AccountEditPage').then(module => module.AccountEditPage),
  LoginGuard({ popOnUnauthorized: true }),
);

export const AccountNavigation: PageList = {
  register: () => [loginPage, accountEditPage],
};
