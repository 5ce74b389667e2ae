export { SubscriptionCartProvider } from './cart/SubscriptionCartProvider';
export { useCanPickUp } from './cart/useCanPickUp';
export { countUnits } from './countUnits';
export { PublicPageRouteEnum } from './PublicPageRouteEnum';
export { SubscriptionFlags } from './SubscriptionFlags';
export type { SubscriptionFlowParams } from './SubscriptionFlowParams';
export { useSubscriptionMark } from './useSubscriptionMark';
