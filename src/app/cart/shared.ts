/** What pages of other features build with; it loads with the first of them. */
export {
  AddCartComplete,
  type AddCartCompleteProps,
  type AddToCart,
  attributeAddition,
  type QuantityChange,
} from './add-to-cart';
export * from './elements';
export { AccessAvailabilityProvider, type RegionalProduct } from './region';
export { FastDeliveryProvider, getClientType, isFastDelivery, ShippingProvider } from './shipping';
