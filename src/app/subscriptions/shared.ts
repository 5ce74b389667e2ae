/** What pages of other features build with; it loads with the first of them. */
export { chooseAddress } from './address-block/chooseAddress';
export { SubscriptionCard } from './card/SubscriptionCard';
export { InformativeContainer, InformativeItem } from './components/InformativeContainer';
export { InformativeMessage } from './components/InformativeMessage';
export { Label } from './components/Label';
export { SubscriptionBenefitsItem } from './components/SubscriptionBenefitsItem';
export { SubscriptionCustomizeBottomSheet } from './customize/SubscriptionCustomizeBottomSheet';
export { subscribeInPackage } from './inPackage';
export { showSuccessToast } from './messages/showSuccessToast';
export { confirmForSubscription } from './sheet/confirmForSubscription';
export { withSheet } from './sheet/withSheet';
export { COMPONENTS_CONSTANTS } from './texts/componentsConstants';
