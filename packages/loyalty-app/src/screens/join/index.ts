export { CodeVerification } from './CodeVerification';
export { OnboardingApp } from './OnboardingApp';
export { RegisterForm } from './RegisterForm';
export { Regulation } from './Regulation';
export { RegulationHtml } from './RegulationHtml';
export { SuccessCreateMember } from './SuccessCreateMember';
export { Welcome } from './Welcome';
