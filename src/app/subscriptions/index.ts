export { type SubscriptionCartItem, SubscriptionCartProvider } from './cart/SubscriptionCartProvider';
export { SubscriptionCard, SubscriptionCustomizeBottomSheet, SubscriptionFlags } from './contracts';
export type { SubscriptionFlowParams } from './SubscriptionFlowParams';
