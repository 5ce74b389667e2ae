/** What pages of other features build with; it loads with the first of them. */
export { SubscriptionCard } from './card/SubscriptionCard';
export { SubscriptionCustomizeBottomSheet } from './customize/SubscriptionCustomizeBottomSheet';
export { subscribeInPackage } from './inPackage';
export { showSuccessToast } from './messages/showSuccessToast';
export { confirmForSubscription, tellChange } from './sheet/confirmForSubscription';
export { withSheet } from './sheet/withSheet';
export { COMPONENTS_CONSTANTS } from './texts/componentsConstants';
export { InformativeContainer, InformativeItem } from './widgets/InformativeContainer';
export { InformativeMessage } from './widgets/InformativeMessage';
export { Label } from './widgets/Label';
export { SubscriptionBenefitsItem } from './widgets/SubscriptionBenefitsItem';
