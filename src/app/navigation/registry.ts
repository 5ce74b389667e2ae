import { AccountNavigation, AzureAdB2cNavigation } from '~/app/account';
import { CartNavigation } from '~/app/cart';
import { CategoryNavigation, ProductsNavigation } from '~/app/catalogue';
import { CheckoutNavigation } from '~/app/checkout';
import type { AppPageNavigationType, PageEntry, PageList } from '~/app/core/page';
import { ProductNavigation } from '~/app/product';
import { OnboardPageNavigation } from './onboarding/pages';
import { AppUnavailableNavigation, ForceUpdateNavigation } from './update/pages';
import { WebViewNavigation } from './web-view/pages';

/** One line a feature; the order doesn't matter. */
const pageLists: PageList[] = [
  AccountNavigation,
  AzureAdB2cNavigation,
  CartNavigation,
  CategoryNavigation,
  CheckoutNavigation,
  ProductsNavigation,
  ProductNavigation,
  WebViewNavigation,
  OnboardPageNavigation,
  ForceUpdateNavigation,
  AppUnavailableNavigation,
];

/** Every page of the host app. */
export const AppNavigation: { readonly register: readonly PageEntry[] } = {
  register: pageLists.flatMap(list => list.register()),
};

export function pagesOfKind(kind: AppPageNavigationType): PageEntry[] {
  return AppNavigation.register.filter(entry => entry.options.navigation === kind);
}
