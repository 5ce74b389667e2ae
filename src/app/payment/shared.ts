/** What pages of other features build with; it loads with the first of them. */

export { getPaymentInput, type PaymentFields } from './getPaymentInput';
export { PaymentOptionsId } from './PaymentOptionsId';
export { PaymentSection } from './section/PaymentSection';
export { mapSellersMarketplaceSorted, type SellerGroup } from './sellers/mapSellersMarketplaceSorted';
export { trackEvent } from './tagging/trackEvent';
