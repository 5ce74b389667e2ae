import type { SubscriptionFlowParams } from './SubscriptionFlowParams';

/** Offers a product as a recurring purchase. It is drawn only with the switches on. */
export const SubscriptionCard = (_props: { product: object; newPDP?: boolean }) => null;

/** Changes how often a product of the cart comes again. */
export const SubscriptionCustomizeBottomSheet = (_props: SubscriptionFlowParams) => null;
