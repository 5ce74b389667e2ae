import { lazyScreen, type PackageMain, ScreenInfo } from '@zq-bc/ports';
import { SubscriptionRouteEnum as Routes } from '@zq-bc-subscription/business-impl/contracts';

type Screens = typeof import('./screens');
type Entry = [route: string, name: keyof Screens, title: string];

const forCustomers: Entry[] = [
  [Routes.LIST_SUBSCRIPTION, 'ListSubscriptionScreen', 'Assinaturas'],
  [Routes.SUBSCRIPTION_DETAILS, 'SubscriptionDetailsScreen', 'Assinatura'],
  [Routes.SUBSCRIPTION_PERSONALIZATION, 'PersonalizationScreen', 'Assinatura'],
  [Routes.DELIVERY_FREQUENCY, 'DeliveryFrequencyScreen', 'Assinatura'],
  [Routes.SUBSCRIPTION_NEED_HELP, 'NeedHelpScreen', 'Ajuda'],
  [Routes.SUBSCRIPTION_EDIT_PRODUCTS, 'EditProductsScreen', 'Assinatura'],
  [Routes.SUBSCRIPTION_ADD_PRODUCTS, 'AddProductsScreen', 'Buscar produtos'],
  [Routes.SUBSCRIPTION_CANCEL, 'CancelScreen', 'Assinatura'],
];

/** The cart needs no customer before it is paid. */
const openToAll: Entry[] = [
  [Routes.SUBSCRIPTION_ONBOARDING, 'OnboardingScreen', 'Assinatura'],
  [Routes.SUBSCRIPTION_ONBOARDING_PBM, 'OnboardingPbmScreen', 'Assinatura'],
  [Routes.SUBSCRIPTION_ONBOARDING_BENVIRA, 'OnboardingBenviraScreen', 'Assinatura'],
  [Routes.SUBSCRIPTION_CUSTOMIZE, 'CustomizeScreen', 'Assinar produto'],
];

const main: PackageMain = container => {
  const writer = container.inject('NavigationMapWriter');
  const loginFirst = container.inject('LoginFirst');
  const toScreen = (name: Entry[1]) => lazyScreen(() => import('./screens').then(module => module[name]));
  const link = { deeplinkParams: ['id'] };
  for (const [route, name, title] of forCustomers)
    writer.addScreen(new ScreenInfo(route, loginFirst(toScreen(name)), title, 'default', true, link));
  for (const [route, name, title] of openToAll)
    writer.addScreen(new ScreenInfo(route, toScreen(name), title, 'default', true));
};

export default main;
