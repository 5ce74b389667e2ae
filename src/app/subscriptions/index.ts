export { canPickUp, useCanPickUp } from './cart/canPickUp';
export { SubscriptionCartProvider } from './cart/SubscriptionCartProvider';
export { countUnits } from './countUnits';
export { PublicPageRouteEnum } from './PublicPageRouteEnum';
export { SubscriptionFlags } from './SubscriptionFlags';
export type { SubscriptionFlowParams } from './SubscriptionFlowParams';
export { useSubscriptionMark } from './useSubscriptionMark';
