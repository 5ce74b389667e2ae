export { FastDeliveryProvider } from './FastDeliveryProvider';
export { getClientType, isFastDelivery } from './quoteRules';
export { ShippingProvider } from './ShippingProvider';
