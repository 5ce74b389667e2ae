/** What pages of other features build with; it loads with the first of them. */
export {
  AddCartComplete,
  type AddCartCompleteProps,
  AddToCart,
  attributeAddition,
  type QuantityChange,
  triggerEventAddToCartTrade,
} from './add-to-cart';
export * from './elements';
export { type CartProduct, codeOf } from './page/CartProduct';
export { toCheckoutItem, toPurchaseStep, toSearchItem } from './page/cartEventItems';
export { BenviraDebitSummary } from './page/summary/BenviraDebitSummary';
export { TotalWithSummaryFooter } from './page/summary/TotalWithSummaryFooter';
export { AccessAvailabilityProvider, type RegionalProduct } from './region';
export {
  canDeliver,
  FastDeliveryProvider,
  getClientType,
  isDeliveryDisabled,
  isFastDelivery,
  isShippingValid,
  isTooHeavy,
  ShippingProvider,
  useDisabledDelivery,
} from './shipping';
