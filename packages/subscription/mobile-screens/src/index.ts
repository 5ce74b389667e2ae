import { addScreens, type PackageMain } from '@zq-bc/ports';

const load = () => import('./screens');
const isForCustomers = true;
const flowStart = 'subscription/home';

const main: PackageMain = container => {
  addScreens(container, load, [
    ['subscription/home', 'ListSubscriptionScreen', 'Assinaturas', { isForCustomers }],
    ['subscription/add-products', 'AddProductsScreen', 'Buscar produtos', { isForCustomers, flowStart }],
  ]);
  addScreens(
    container,
    load,
    [
      // It hears what was chosen in its lists, also after a login there.
      ['subscription/details', 'SubscriptionDetailsScreen', 'Assinatura', { keepsInput: true }],
      ['subscription/personalization', 'PersonalizationScreen', 'Assinatura', { keepsInput: true }],
      ['subscription/delivery-frequency', 'DeliveryFrequencyScreen', 'Assinatura', { keepsInput: true }],
      ['subscription/need-help', 'NeedHelpScreen', 'Ajuda'],
      ['subscription/edit-products', 'EditProductsScreen', 'Assinatura'],
      ['subscription/cancel', 'CancelScreen', 'Assinatura', { keepsInput: true }],
    ],
    { isForCustomers, flowStart, deeplinkParams: ['id'] },
  );
  // The cart needs no customer before it is paid.
  addScreens(
    container,
    load,
    [
      ['subscription/onboarding', 'OnboardingScreen', 'Assinatura'],
      ['subscription/onboarding-pbm', 'OnboardingPbmScreen', 'Assinatura'],
      ['subscription/onboarding-benvira', 'OnboardingBenviraScreen', 'Assinatura'],
      ['subscription/customize', 'CustomizeScreen', 'Assinar produto'],
    ],
    { flowStart },
  );
};

export default main;
