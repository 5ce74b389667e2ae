/** What pages of other features build with; it loads with the first of them. */
export { AccessAvailabilityProvider, type RegionalProduct } from './region';
export { FastDeliveryProvider, isFastDelivery, ShippingProvider } from './shipping';
