export { SubscriptionCartProvider } from './cart/SubscriptionCartProvider';
export { SubscriptionFlags } from './SubscriptionFlags';
export type { SubscriptionFlowParams } from './SubscriptionFlowParams';
