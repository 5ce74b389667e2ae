import type { FeatureFlag } from '@zq-bc/ports';
import type { Flags } from '../contracts';

/** The host's pages follow the same switches. */
export const SubscriptionFlagKeys = {
  VALUE_TOTAL_SUBSCRIPTION: 'flag_enable_value_total_subscription',
  SEARCH_EDIT_PRODUCT: 'enable_search_edit_product_subscription',
  PBM_CHECKOUT: 'enable_subscription_pbm_checkout',
  BENVIRA_CHECKOUT: 'enable_subscription_benvira_checkout',
  /** A cancellation says what the customer thinks of the subscription. */
  NSS_CANCEL: 'enable_cancel_subscription_nss',
} as const;

export class SubscriptionFeatureFlagController {
  constructor(private readonly featureFlag: FeatureFlag) {}

  async getFlags(keys: readonly string[]): Promise<Flags> {
    try {
      return Object.fromEntries(keys.map(key => [key, this.featureFlag.get(key).asBoolean]));
    } catch (cause) {
      throw new Error(`Error on get Feature Flags:  ${keys.join(',')}`, { cause });
    }
  }
}
