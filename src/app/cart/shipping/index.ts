export { isFastDelivery, isTooHeavy } from '@zq-bc-delivery/business-impl/contracts';
export { FastDeliveryProvider } from './FastDeliveryProvider';
export { getClientType } from './getClientType';
export { isShippingValid } from './isShippingValid';
export { ShippingProvider } from './ShippingProvider';
export { useDisabledDelivery } from './useDisabledDelivery';
export { verifyProductIsNotPbm } from './verifyProductIsNotPbm';
