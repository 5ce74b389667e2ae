import { type FlashMessageDuration, showError } from '~/app/core/messages';

/** Says above the checkout's foot what keeps a payment from going on. */
export const showPaymentError = (message: string, messageDuration?: FlashMessageDuration): void =>
  showError(message, { messageDuration, hasPaddingBottom: true });
