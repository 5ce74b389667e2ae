export { SubscriptionCartProvider } from './cart/SubscriptionCartProvider';
export { PublicPageRouteEnum } from './PublicPageRouteEnum';
export { SubscriptionFlags } from './SubscriptionFlags';
export type { SubscriptionFlowParams } from './SubscriptionFlowParams';
