export { FastDeliveryProvider } from './FastDeliveryProvider';
export { isShippingValid } from './isShippingValid';
export { getClientType, isFastDelivery } from './quoteRules';
export { ShippingProvider } from './ShippingProvider';
export { verifyProductIsNotPbm } from './verifyProductIsNotPbm';
