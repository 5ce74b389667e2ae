import { lazyScreen, type PackageMain, ScreenInfo } from '@zq-bc/ports';

type Screens = typeof import('./screens');
type Entry = [route: string, name: keyof Screens, title: string];

/** In the back end's spelling, some of them. */
const openToAll: Entry[] = [
  ['prime/onboarding-optin', 'OnboardingScreen', 'Clube'],
  ['prime/faq-optin', 'FaqScreen', 'Clube'],
  ['prime/faq-answer', 'FaqAnswerScreen', 'Clube'],
  ['prime/faq-navigation-answer', 'FaqNavigationAnswerScreen', 'Clube'],
  ['prime/reguilation-in', 'RegulationScreen', 'Regulamento'],
  ['prime/contact-us', 'ContactUsScreen', 'Clube'],
];

const forCustomers: Entry[] = [
  ['prime/my-prime', 'MyPrimeScreen', 'Clube'],
  ['prime/paymentmethod-optin', 'PaymentMethodScreen', 'Assinar'],
  ['prime/add-card-optin', 'AddCardScreen', 'Assinar'],
  ['prime/new-card', 'NewCardScreen', 'Novo cartão'],
  ['prime/signatureconfirmation-optin', 'SignatureConfirmationScreen', 'Assinar'],
  ['prime/payment-confirmation', 'PaymentConfirmationScreen', 'Assinar'],
  ['prime/change-payment-method-success', 'CardChangedScreen', 'Clube'],
  ['prime/manage-prime', 'ManagePrimeScreen', 'Clube'],
  ['prime/payment-history', 'PaymentHistoryScreen', 'Pagamentos'],
  ['prime/invoice', 'InvoiceScreen', 'Comprovante'],
  ['prime/cancel-prime-step-1', 'CancelPrimeStep1Screen', 'Cancelar'],
  ['prime/cancel-prime-step-2', 'CancelPrimeStep2Screen', 'Cancelar'],
  ['prime/succes-cancel-prime', 'CancelPrimeSuccessScreen', 'Cancelar'],
  ['prime/health-services', 'HealthServicesScreen', 'Clube'],
  ['prime/how-use-health-service', 'HowUseHealthServiceScreen', 'Clube'],
];

const main: PackageMain = container => {
  const writer = container.inject('NavigationMapWriter');
  const loginFirst = container.inject('LoginFirst');
  const toScreen = (name: Entry[1]) => lazyScreen(() => import('./screens').then(module => module[name]));
  for (const [route, name, title] of openToAll)
    writer.addScreen(new ScreenInfo(route, toScreen(name), title, 'default', true));
  for (const [route, name, title] of forCustomers)
    writer.addScreen(new ScreenInfo(route, loginFirst(toScreen(name)), title, 'default', true));
};

export default main;
