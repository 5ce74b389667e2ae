export {
  SubscriptionCard,
  SubscriptionCartProvider,
  SubscriptionCustomizeBottomSheet,
  SubscriptionFlags,
  type SubscriptionParams,
} from './contracts';
