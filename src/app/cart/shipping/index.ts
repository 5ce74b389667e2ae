export { isFastDelivery, isTooHeavy } from '@zq-bc-delivery/business-impl/contracts';
export { FastDeliveryProvider } from './FastDeliveryProvider';
export { getClientType } from './getClientType';
export { hasCooledProduct } from './hasCooledProduct';
export { isShippingValid } from './isShippingValid';
export { ShippingProvider } from './ShippingProvider';
export { verifyProductIsNotPbm } from './verifyProductIsNotPbm';
