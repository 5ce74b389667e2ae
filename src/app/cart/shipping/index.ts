export { FastDeliveryProvider } from './FastDeliveryProvider';
export { isFreightmeterProgressCompleted, isShippingValid } from './freightMeter';
export { getClientType, isFastDelivery } from './quoteRules';
export { ShippingProvider } from './ShippingProvider';
export { verifyProductIsNotPbm } from './verifyProductIsNotPbm';
