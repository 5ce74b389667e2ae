export { ContactScreen } from './screens/ContactScreen';
export { ExchangeReturnConditionsScreen } from './screens/ExchangeReturnConditionsScreen';
export { HelpHomeScreen } from './screens/HelpHomeScreen';
export { HelpWebViewScreen } from './screens/HelpWebViewScreen';
export { PrivacyPolicyScreen } from './screens/PrivacyPolicyScreen';
