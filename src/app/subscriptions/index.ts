export { type SubscriptionCartItem, SubscriptionCartProvider } from './cart/SubscriptionCartProvider';
export { SUBSCRIPTION_CONSTANTS, type SubscriptionFlag, SubscriptionFlags } from './SubscriptionFlags';
export type { SubscriptionFlowParams } from './SubscriptionFlowParams';
