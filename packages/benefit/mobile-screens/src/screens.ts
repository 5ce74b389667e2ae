export { BenefitDetailScreen } from './BenefitDetailScreen';
export { BenefitFaqScreen } from './BenefitFaqScreen';
export { BenefitHomeScreen } from './BenefitHomeScreen';
export { BenefitOnboardingScreen } from './BenefitOnboardingScreen';
export { BenefitActivateScreen, BenefitDisableScreen, BenefitGenericErrorScreen } from './outcomeScreens';
