export { type SubscriptionCartItem, SubscriptionCartProvider } from './cart/SubscriptionCartProvider';
export { SubscriptionCard, SubscriptionCustomizeBottomSheet } from './contracts';
export { SUBSCRIPTION_CONSTANTS, type SubscriptionFlag, SubscriptionFlags } from './SubscriptionFlags';
export type { SubscriptionFlowParams } from './SubscriptionFlowParams';
