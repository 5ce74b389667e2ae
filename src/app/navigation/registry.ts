import {
  AccountNavigation,
  AzureAdB2cNavigation,
  DevToolsNavigation,
  moreMenuTab,
} from '~/app/account/pages';
import { AddressNavigation } from '~/app/address/pages';
import { AdherenceNavigation } from '~/app/adherence/pages';
import { BenviraNavigation } from '~/app/benefits/pages';
import { CartNavigation } from '~/app/cart/pages';
import { CategoryNavigation, categoriesTab, ProductsNavigation } from '~/app/catalogue/pages';
import { CheckoutNavigation } from '~/app/checkout/pages';
import type { TabName } from '~/app/core/navigation';
import type { AppPageNavigationType, PageEntry, PageList } from '~/app/core/page';
import { HelpNavigation } from '~/app/help/pages';
import { FrequentlyBuyNavigation, HotpageNavigation, homeTab } from '~/app/home/pages';
import { BannerPbmNavigation, PbmNavigation } from '~/app/laboratory/pages';
import { LoyaltyNavigation } from '~/app/loyalty/pages';
import { HomeCouponNavigation, LgpdNavigation, offersTab, ZivoNavigation } from '~/app/offers/pages';
import {
  CancellationNavigation,
  ChatBotNavigation,
  ContactNavigation,
  FeedbackNavigation,
  OrderNavigation,
  ordersTab,
} from '~/app/orders/pages';
import { CreditCardNavigation, PayrollDebitNavigation } from '~/app/payment/pages';
import { BuyAndPickUpNavigation } from '~/app/pickup/pages';
import { ControlledNavigation } from '~/app/prescription/pages';
import { ProductNavigation } from '~/app/product/pages';
import { ReminderNavigation } from '~/app/reminders/pages';
import { ScheduleNavigation } from '~/app/scheduling/pages';
import { StoreNavigation, TabloidViewerNavigation } from '~/app/stores/pages';
import { SubscriptionNavigation } from '~/app/subscriptions/pages';
import { OnboardPageNavigation } from './onboarding/pages';
import { AppUnavailableNavigation, ForceUpdateNavigation } from './update/pages';
import { WebViewNavigation } from './web-view/pages';

/** One line a feature; the order doesn't matter. */
const pageLists: PageList[] = [
  FrequentlyBuyNavigation,
  HotpageNavigation,
  AddressNavigation,
  AdherenceNavigation,
  AccountNavigation,
  AzureAdB2cNavigation,
  BuyAndPickUpNavigation,
  BannerPbmNavigation,
  BenviraNavigation,
  CartNavigation,
  CategoryNavigation,
  CheckoutNavigation,
  CreditCardNavigation,
  DevToolsNavigation,
  ProductsNavigation,
  CancellationNavigation,
  ChatBotNavigation,
  ContactNavigation,
  ControlledNavigation,
  FeedbackNavigation,
  OrderNavigation,
  PayrollDebitNavigation,
  PbmNavigation,
  ProductNavigation,
  ReminderNavigation,
  ScheduleNavigation,
  StoreNavigation,
  SubscriptionNavigation,
  TabloidViewerNavigation,
  WebViewNavigation,
  HelpNavigation,
  HomeCouponNavigation,
  LgpdNavigation,
  ZivoNavigation,
  OnboardPageNavigation,
  LoyaltyNavigation,
  ForceUpdateNavigation,
  AppUnavailableNavigation,
];

/** Every page of the host app. */
export const AppNavigation: { readonly register: readonly PageEntry[] } = {
  register: pageLists.flatMap(list => list.register()),
};

/** The host's own page of each tab. */
export const tabPages: Readonly<Record<TabName, PageEntry>> = {
  NewHomePage: homeTab,
  CategoryPage: categoriesTab,
  offer: offersTab,
  OrderListPage: ordersTab,
  MoreMenuPage: moreMenuTab,
};

export function pagesOfKind(kind: AppPageNavigationType): PageEntry[] {
  return AppNavigation.register.filter(entry => entry.options.navigation === kind);
}
