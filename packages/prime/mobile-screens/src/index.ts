import { addScreens, type PackageMain } from '@zq-bc/ports';

const loadScreens = () => import('./screens');

/** Some routes are in the back end's spelling. */
const main: PackageMain = container => {
  addScreens(container, loadScreens, [
    ['prime/onboarding-optin', 'OnboardingScreen', 'Clube'],
    ['prime/faq-optin', 'FaqScreen', 'Clube'],
    ['prime/faq-answer', 'FaqAnswerScreen', 'Clube'],
    ['prime/faq-navigation-answer', 'FaqNavigationAnswerScreen', 'Clube'],
    ['prime/reguilation-in', 'RegulationScreen', 'Regulamento'],
    ['prime/contact-us', 'ContactUsScreen', 'Clube'],
  ]);

  addScreens(
    container,
    loadScreens,
    [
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
    ],
    { isForCustomers: true },
  );
};

export default main;
