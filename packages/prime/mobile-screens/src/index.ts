import { addScreens, type PackageMain } from '@zq-bc/ports';

const load = () => import('./screens');
const isForCustomers = true;

const main: PackageMain = container => {
  addScreens(container, load, [
    ['prime/onboarding-optin', 'OnboardingScreen', 'Clube'],
    ['prime/faq-optin', 'FaqScreen', 'Clube'],
    ['prime/faq-answer', 'FaqAnswerScreen', 'Clube', { flowStart: 'prime/faq-optin' }],
    ['prime/faq-navigation-answer', 'FaqNavigationAnswerScreen', 'Clube', { flowStart: 'prime/faq-optin' }],
    ['prime/reguilation-in', 'RegulationScreen', 'Regulamento'],
    ['prime/contact-us', 'ContactUsScreen', 'Clube'],
  ]);
  addScreens(
    container,
    load,
    [
      ['prime/my-prime', 'MyPrimeScreen', 'Clube'],
      ['prime/payment-history', 'PaymentHistoryScreen', 'Pagamentos'],
      ['prime/invoice', 'InvoiceScreen', 'Comprovante', { flowStart: 'prime/payment-history' }],
      ['prime/health-services', 'HealthServicesScreen', 'Clube'],
      ['prime/how-use-health-service', 'HowUseHealthServiceScreen', 'Clube'],
    ],
    { isForCustomers },
  );
  // What only members have, steps and results. The member area tells others how to join.
  addScreens(
    container,
    load,
    [
      ['prime/manage-prime', 'ManagePrimeScreen', 'Clube'],
      ['prime/paymentmethod-optin', 'PaymentMethodScreen', 'Assinar'],
      ['prime/add-card-optin', 'AddCardScreen', 'Assinar'],
      ['prime/new-card', 'NewCardScreen', 'Novo cartão'],
      ['prime/signatureconfirmation-optin', 'SignatureConfirmationScreen', 'Clube'],
      ['prime/payment-confirmation', 'PaymentConfirmationScreen', 'Assinar'],
      ['prime/change-payment-method-success', 'CardChangedScreen', 'Clube'],
      ['prime/cancel-prime-step-1', 'CancelPrimeStep1Screen', 'Cancelar'],
      ['prime/cancel-prime-step-2', 'CancelPrimeStep2Screen', 'Cancelar'],
      ['prime/succes-cancel-prime', 'CancelPrimeSuccessScreen', 'Cancelar'],
    ],
    { isForCustomers, flowStart: 'prime/my-prime' },
  );
};

export default main;
