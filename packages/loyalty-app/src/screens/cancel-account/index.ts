export { CancelAccountError } from './CancelAccountError';
export { CancelAccountReason } from './CancelAccountReason';
export { CancelAccountWarning } from './CancelAccountWarning';
export { CancelConfirmationPage } from './CancelConfirmationPage';
export { CancelMfa } from './CancelMfa';
export { CancelSuccess } from './CancelSuccess';
