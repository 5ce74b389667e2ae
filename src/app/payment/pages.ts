import { LoginGuard } from '~/app/components/login-guard';
import { AppPageNavigationType, type PageList, page } from '~/app/core/page';
import { pageTitles } from '~/app/core/texts';
import type { CreditCardListParams } from './cards/CreditCardListPage';
import type { CreditCardUpdateParams } from './cards/CreditCardUpdatePage';
import type { CancelDebitParams } from './debit/BenviraCancelDebitBottomSheet';
import type { BenviraValidationParams } from './debit/BenviraValidationPage';

declare module '~/app/core/page' {
  interface Pages {
    BenviraCancelDebitBottomSheet: CancelDebitParams;
    BenviraValidationPage: BenviraValidationParams;
    CreditCardCreatePage: undefined;
    CreditCardUpdatePage: CreditCardUpdateParams;
    CreditCardListPage: CreditCardListParams | undefined;
  }
}

const { Overlay, Stack } = AppPageNavigationType;
const titled = (text: string) => ({ navigation: Stack, topBar: { title: { text } } });
const guard = LoginGuard({ popOnUnauthorized: true });

export const CreditCardNavigation: PageList = {
  register: () => [
    page(
      { ...titled(pageTitles.newCard), name: 'CreditCardCreatePage' },
      () => import('./cards/CreditCardCreatePage'),
      LoginGuard({ popOnUnauthorized: true, keepsInput: true }),
    ),
    page(
      { ...titled(pageTitles.editCard), name: 'CreditCardUpdatePage' },
      () => import('./cards/CreditCardUpdatePage'),
    ),
    page(
      {
        ...titled(pageTitles.cards),
        name: 'CreditCardListPage',
        showBottomBar: true,
        deeplinkingAuth: true,
      },
      () => import('./cards/CreditCardListPage'),
      guard,
    ),
  ],
};

export const PayrollDebitNavigation: PageList = {
  register: () => [
    page(
      { ...titled(pageTitles.payrollDebit), name: 'BenviraValidationPage', deeplinkingAuth: true },
      () => import('./debit/BenviraValidationPage'),
    ),
    page(
      {
        name: 'BenviraCancelDebitBottomSheet',
        navigation: Overlay,
        topBar: { statusBarWithOverlay: true },
      },
      () => import('./debit/BenviraCancelDebitBottomSheet'),
    ),
  ],
};
