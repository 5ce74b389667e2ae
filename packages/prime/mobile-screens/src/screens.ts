export { ContactUsScreen } from './information/ContactUsScreen';
export { FaqAnswerScreen, FaqNavigationAnswerScreen, FaqScreen } from './information/faqScreens';
export { HealthServicesScreen, HowUseHealthServiceScreen } from './information/healthScreens';
export { RegulationScreen } from './information/RegulationScreen';
export { AddCardScreen } from './joining/AddCardScreen';
export { NewCardScreen } from './joining/NewCardScreen';
export { OnboardingScreen } from './joining/OnboardingScreen';
export { PaymentMethodScreen } from './joining/PaymentMethodScreen';
export { SignatureConfirmationScreen } from './joining/SignatureConfirmationScreen';
export { CardChangedScreen, PaymentConfirmationScreen } from './joining/successScreens';
export {
  CancelPrimeStep1Screen,
  CancelPrimeStep2Screen,
  CancelPrimeSuccessScreen,
} from './leaving/leavingScreens';
export { InvoiceScreen } from './member/InvoiceScreen';
export { ManagePrimeScreen } from './member/ManagePrimeScreen';
export { MyPrimeScreen } from './member/MyPrimeScreen';
export { PaymentHistoryScreen } from './member/PaymentHistoryScreen';
