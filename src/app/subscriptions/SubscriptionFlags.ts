import { type BooleanKey, isOn } from '../core/remote-config';
import { StateContainer } from '../core/StateContainer';

/** The remote-config keys of the feature's switches. */
export const SUBSCRIPTION_CONSTANTS = {
  TOGGLES: {
    CREDIT_CARD: 'enable_credit_card_subscription',
    NSS_CANCEL: 'enable_cancel_subscription_nss',
    EDIT_DELIVERY_FREQUENCY: 'enable_edit_delivery_frequency_subscription',
    EDIT_PRODUCT: 'enable_edit_product_subscription',
    VALUE_TOTAL_SUBSCRIPTION: 'flag_enable_value_total_subscription',
    CREATE_SUBSCRIPTION_IN_CART: 'enable_cart_create_subscription',
    ONBOARDING_ADDRESS: 'enable_subscription_onboarding_address',
    PBM_CHECKOUT: 'enable_subscription_pbm_checkout',
    BENVIRA_CHECKOUT: 'enable_subscription_benvira_checkout',
    SEARCH_EDIT_PRODUCT: 'enable_search_edit_product_subscription',
    MY_SUBSCRIPTION_NEED_HELP: 'enable_my_subscription_need_help',
    EDIT_SUBSCRIPTION_PERSONALIZATION: 'enable_edit_subscription_personalization',
    ENABLE_SUBSCRIPTION_PDP: 'enable_subscription_pdp',
    SHOW_PDP_SUBSCRIPTION_DISCOUNT: 'enable_pdp_subscription_discount',
    SUBSCRIPTION_BUY_AND_PICK: 'enable_subscription_buy_and_pick',
    ADO_SUBSCRIPTION: 'enable_subscription_ado',
    SHOW_PDP_SUBSCRIPTION_PRICE: 'enable_pdp_subscription_price',
    ENABLE_MICRO_SUBSCRIPTION: 'enable_micro_subscription',
    NEW_SUBSCRIPTION_CARD_LAYOUT: 'enable_new_subscription_card_layout',
  },
} as const satisfies { TOGGLES: Record<string, BooleanKey> };

const { TOGGLES } = SUBSCRIPTION_CONSTANTS;

/** The state's fields, each by its switch. */
export const SubscriptionFlagsEnum = {
  CreditCard: 'creditCard',
  NssCancel: 'nssCancel',
  editDeliveryFrequency: 'editDeliveryFrequency',
  EditProduct: 'editProduct',
  ValueTotalSubscription: 'valueTotalSubscription',
  CreateSubscriptionInCart: 'createSubscriptionInCart',
  subscriptionOnboardingAddress: 'subscriptionOnboardingAddress',
  PbmCheckout: 'pbmCheckout',
  BenviraCheckout: 'benviraCheckout',
  SearchEditProduct: 'searchEditProduct',
  mySubscriptionNeedHelp: 'mySubscriptionNeedHelp',
  editSubscriptionPersonalization: 'editSubscriptionPersonalization',
  enableSubscriptionPdp: 'enableSubscriptionPdp',
  showPdpSubscriptionDiscount: 'showPdpSubscriptionDiscount',
  subscriptionBuyAndPick: 'subscriptionBuyAndPick',
  adoSubscription: 'adoSubscription',
  showPdpSubscriptionPrice: 'showPdpSubscriptionPrice',
  enableMicroSubscription: 'enableMicroSubscription',
  newSubscriptionCardLayout: 'newSubscriptionCardLayout',
} as const;

/** Each switch and where its value comes from. */
const keys = {
  [SubscriptionFlagsEnum.CreditCard]: TOGGLES.CREDIT_CARD,
  [SubscriptionFlagsEnum.NssCancel]: TOGGLES.NSS_CANCEL,
  [SubscriptionFlagsEnum.editDeliveryFrequency]: TOGGLES.EDIT_DELIVERY_FREQUENCY,
  [SubscriptionFlagsEnum.EditProduct]: TOGGLES.EDIT_PRODUCT,
  [SubscriptionFlagsEnum.ValueTotalSubscription]: TOGGLES.VALUE_TOTAL_SUBSCRIPTION,
  [SubscriptionFlagsEnum.CreateSubscriptionInCart]: TOGGLES.CREATE_SUBSCRIPTION_IN_CART,
  [SubscriptionFlagsEnum.subscriptionOnboardingAddress]: TOGGLES.ONBOARDING_ADDRESS,
  [SubscriptionFlagsEnum.PbmCheckout]: TOGGLES.PBM_CHECKOUT,
  [SubscriptionFlagsEnum.BenviraCheckout]: TOGGLES.BENVIRA_CHECKOUT,
  [SubscriptionFlagsEnum.SearchEditProduct]: TOGGLES.SEARCH_EDIT_PRODUCT,
  [SubscriptionFlagsEnum.mySubscriptionNeedHelp]: TOGGLES.MY_SUBSCRIPTION_NEED_HELP,
  [SubscriptionFlagsEnum.editSubscriptionPersonalization]: TOGGLES.EDIT_SUBSCRIPTION_PERSONALIZATION,
  [SubscriptionFlagsEnum.enableSubscriptionPdp]: TOGGLES.ENABLE_SUBSCRIPTION_PDP,
  [SubscriptionFlagsEnum.showPdpSubscriptionDiscount]: TOGGLES.SHOW_PDP_SUBSCRIPTION_DISCOUNT,
  [SubscriptionFlagsEnum.subscriptionBuyAndPick]: TOGGLES.SUBSCRIPTION_BUY_AND_PICK,
  [SubscriptionFlagsEnum.adoSubscription]: TOGGLES.ADO_SUBSCRIPTION,
  [SubscriptionFlagsEnum.showPdpSubscriptionPrice]: TOGGLES.SHOW_PDP_SUBSCRIPTION_PRICE,
  [SubscriptionFlagsEnum.enableMicroSubscription]: TOGGLES.ENABLE_MICRO_SUBSCRIPTION,
  [SubscriptionFlagsEnum.newSubscriptionCardLayout]: TOGGLES.NEW_SUBSCRIPTION_CARD_LAYOUT,
};

export type SubscriptionFlag = keyof typeof keys;
type Switches = Record<SubscriptionFlag, boolean>;

const flags = Object.keys(keys) as SubscriptionFlag[];
const toSwitches = (read: (flag: SubscriptionFlag) => boolean) =>
  Object.fromEntries(flags.map(flag => [flag, read(flag)])) as Switches;

/** The switches of subscriptions, as remote config had them when they were last read. */
export class SubscriptionFlags extends StateContainer<Switches> {
  state = toSwitches(() => false);

  constructor() {
    super();
    void this.getFlags();
  }

  /** Reads them all anew. */
  async getFlags(): Promise<void> {
    this.setState(toSwitches(flag => this.remoteConfig(flag, keys[flag]).flag));
  }

  /** Reads one anew. */
  async getFlagOnce(flag: SubscriptionFlag, key: BooleanKey = keys[flag]): Promise<boolean> {
    const value = this.remoteConfig(flag, key);
    this.setState({ [value.key]: value.flag });
    return value.flag;
  }

  remoteConfig(key: SubscriptionFlag, remoteKey: BooleanKey): { key: SubscriptionFlag; flag: boolean } {
    return { key, flag: isOn(remoteKey) };
  }
}
