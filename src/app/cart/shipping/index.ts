export { isFastDelivery, isTooHeavy } from '@zq-bc-delivery/business-impl/contracts';
export { canDeliver, isDeliveryDisabled, useDisabledDelivery } from './disabledDelivery';
export { FastDeliveryProvider } from './FastDeliveryProvider';
export { getClientType } from './getClientType';
export { isShippingValid } from './isShippingValid';
export { ShippingProvider } from './ShippingProvider';
export { verifyProductIsNotPbm } from './verifyProductIsNotPbm';
