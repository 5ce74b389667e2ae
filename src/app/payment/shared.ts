/** What pages of other features build with; it loads with the first of them. */
export { FeedbackMedControl } from './prescriptions/FeedbackMedControl';
export { mapSellersMarketplaceSorted, type SellerGroup } from './sellers/mapSellersMarketplaceSorted';
export { trackEvent } from './tagging/trackEvent';
