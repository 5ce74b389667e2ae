/** What pages of other features build with; it loads with the first of them. */
export { CheckoutProvider } from './CheckoutProvider';
export { pickUpAt } from './delivery/openStoreChoice';
export { type CheckoutForm, CheckoutPageProvider } from './page/CheckoutPageProvider';
