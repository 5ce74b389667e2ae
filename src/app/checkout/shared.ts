/** What pages of other features build with; it loads with the first of them. */
export { CheckoutProvider } from './CheckoutProvider';
export { pickUpAt } from './delivery/openStoreChoice';
export { CheckoutPageProvider, type PickUpPerson } from './page/CheckoutPageProvider';
