/** What pages of other features build with; it loads with the first of them. */

export type { SavedCreditCard } from './cards/SavedCreditCard';
export { hasRest, useExceedingPayment, usePayrollLimit } from './debit/payrollDebit';
export { canPayByCard, getPaymentInput, type PaymentFields } from './getPaymentInput';
export { PaymentOptionsId } from './PaymentOptionsId';
export type { CardRefusal } from './section/CreditCardSelection';
export { PaymentSection } from './section/PaymentSection';
export { mapSellersMarketplaceSorted, type SellerGroup } from './sellers/mapSellersMarketplaceSorted';
export { showPaymentError } from './showPaymentError';
export { getLabelDeadline } from './tagging/getLabelDeadline';
export { getPaymentType } from './tagging/getPaymentType';
export { trackEvent } from './tagging/trackEvent';
