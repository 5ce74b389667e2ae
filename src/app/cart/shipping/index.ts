export { isFastDelivery, isTooHeavy } from '@zq-bc-delivery/business-impl/contracts';
export { FastDeliveryProvider } from './FastDeliveryProvider';
export { isShippingValid } from './isShippingValid';
export { getClientType } from './quoteRules';
export { ShippingProvider } from './ShippingProvider';
export { verifyProductIsNotPbm } from './verifyProductIsNotPbm';
