import { family } from './family';

const shell = family(() => import('../shell'));
const login = family(() => import('../screens/login'));
const pin = family(() => import('../screens/pin'));
const cancelAccount = family(() => import('../screens/cancel-account'));

/** What only the programme's own app has */
export const ownAppRoutes = {
  Home: shell('HomeTabs'),
  Login: login('Login'),
  PIN: pin('PINRoutes'),

  CancelAccountWarning: cancelAccount('CancelAccountWarning'),
  CancelAccountReason: cancelAccount('CancelAccountReason'),
  CancelAccountConfirmation: cancelAccount('CancelConfirmationPage'),
  CancelAccountMfa: cancelAccount('CancelMfa'),
  CancelAccountSuccess: cancelAccount('CancelSuccess'),
  CancelAccountError: cancelAccount('CancelAccountError'),
};
