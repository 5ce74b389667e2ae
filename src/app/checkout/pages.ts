import { LoginGuard } from '~/app/account';
import { AppPageNavigationType, type PageList, page } from '~/app/core/page';
import type { CartFragment } from '~/app/data/graphql/operations.generated';

declare module '~/app/core/page' {
  interface Pages {
    CheckoutPage: { cart?: CartFragment; onChangeCoupons?: () => void };
  }
}

export const checkoutPage = page(
  {
    name: 'CheckoutPage',
    navigation: AppPageNavigationType.Stack,
    topBar: { title: { text: 'Finalizar compra' } },
  },
  () => import('./CheckoutPage').then(module => module.CheckoutPage),
  LoginGuard({ popOnUnauthorized: true }),
);

export const CheckoutNavigation: PageList = { register: () => [checkoutPage] };
