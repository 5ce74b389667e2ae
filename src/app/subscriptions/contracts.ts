import { StateContainer } from '../core/StateContainer';
import type { SubscriptionFlowParams } from './SubscriptionFlowParams';

interface SubscriptionSwitches {
  /** The subscription package's screens take the place of the host's. */
  enableMicroSubscription: boolean;
  /** The product page offers subscriptions. */
  enableSubscriptionPdp: boolean;
  /** Also of products that only some regions can get. */
  adoSubscription: boolean;
  /** The cart offers subscriptions. */
  createSubscriptionInCart: boolean;
  /** Also with a laboratory's discount, and with a benefit's. */
  pbmCheckout: boolean;
  benviraCheckout: boolean;
  /** They can be picked up in a store. */
  subscriptionBuyAndPick: boolean;
}

/** The switches of subscriptions. Until the feature is built all of them are off. */
export class SubscriptionFlags extends StateContainer<SubscriptionSwitches> {
  state: SubscriptionSwitches = {
    enableMicroSubscription: false,
    enableSubscriptionPdp: false,
    adoSubscription: false,
    createSubscriptionInCart: false,
    pbmCheckout: false,
    benviraCheckout: false,
    subscriptionBuyAndPick: false,
  };

  async getFlags(): Promise<void> {}
}

/** Offers a product as a recurring purchase. It is drawn only with the switches on. */
export const SubscriptionCard = (_props: { product: object; newPDP?: boolean }) => null;

/** Changes how often a product of the cart comes again. */
export const SubscriptionCustomizeBottomSheet = (_props: SubscriptionFlowParams) => null;
