/** What pages of other features build with; it loads with the first of them. */
export { showSuccessToast } from './showSuccessToast';
export { InformativeMessage } from './widgets/InformativeMessage';
export { SubscriptionBenefitsItem } from './widgets/SubscriptionBenefitsItem';
