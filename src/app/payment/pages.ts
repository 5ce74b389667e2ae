import { LoginGuard } from '~/app/account';
import { AppPageNavigationType, type PageList, page } from '~/app/core/page';
import type { CreditCardListParams } from './cards/CreditCardListPage';
import type { CreditCardUpdateParams } from './cards/CreditCardUpdatePage';

declare module '~/app/core/page' {
  interface Pages {
    CreditCardCreatePage: undefined;
    CreditCardUpdatePage: CreditCardUpdateParams;
    CreditCardListPage: CreditCardListParams | undefined;
  }
}

const titled = (text: string) => ({ navigation: AppPageNavigationType.Stack, topBar: { title: { text } } });
const guard = LoginGuard({ popOnUnauthorized: true });

export const CreditCardNavigation: PageList = {
  register: () => [
    page(
      { ...titled('Novo cartão'), name: 'CreditCardCreatePage' },
      () => import('./cards/CreditCardCreatePage').then(module => module.CreditCardCreatePage),
      guard,
    ),
    page({ ...titled('Editar cartão'), name: 'CreditCardUpdatePage' }, () =>
      import('./cards/CreditCardUpdatePage').then(module => module.CreditCardUpdatePage),
    ),
    page(
      {
        ...titled('Meus cartões'),
        name: 'CreditCardListPage',
        showBottomBar: true,
        deeplinkingAuth: true,
      },
      () => import('./cards/CreditCardListPage').then(module => module.CreditCardListPage),
      guard,
    ),
  ],
};
