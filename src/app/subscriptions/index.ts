export { SubscriptionCard, SubscriptionCartProvider, SubscriptionFlags } from './contracts';
