import { isFastDelivery } from '@zq-bc-delivery/business-impl/contracts';
import type { CartItem, ShippingOption } from '~/app/core/cart';
import { type Hooks, type QueryData, query } from '~/app/core/graphql';
import { isOn } from '~/app/core/remote-config';
import { StateContainer } from '~/app/core/StateContainer';
import { getClientType } from './getClientType';

export const VALIDATE_WEIGHT_ENABLE = 'validate_weight_enable';

interface FastDeliveryState {
  loadingShipping: boolean;
  isValidateWeightEnabled: boolean;
  /** Why the last quotes refuse fast delivery, and how many units of each product it would take. */
  fastDeliveryDisabled: ShippingOption['fastDeliveryDisabled'];
}

interface QuoteRequest extends Hooks<QueryData<'list-shipping'>> {
  products: CartItem[];
  zipCode: string;
  clientType: string;
}

/** Couriers carry only so much. The back end weighs the basket; here is what it said. */
export class FastDeliveryProvider extends StateContainer<FastDeliveryState> {
  state: FastDeliveryState = {
    loadingShipping: false,
    isValidateWeightEnabled: isOn(VALIDATE_WEIGHT_ENABLE),
    fastDeliveryDisabled: null,
  };

  isValidateWeightEnabled = (): boolean => this.state.isValidateWeightEnabled;
  getFastDeliveryDisabled = () => this.state.fastDeliveryDisabled;

  /** Whether the quote is one of fast delivery that this basket can't have. */
  checkShippingHasFastDeliveryDisabled = (quote: ShippingOption): boolean =>
    isFastDelivery(quote) && Boolean(quote.fastDeliveryDisabled);

  /** Asks for the quotes of one seller's products. */
  async listShipping({ products, zipCode, clientType, ...hooks }: QuoteRequest): Promise<void> {
    const validateWeight = this.isValidateWeightEnabled() || undefined;
    await query(
      'list-shipping',
      { products, zipCode, clientType: getClientType(clientType), validateWeight },
      {
        fetchPolicy: 'no-cache',
        onStart: () => {
          this.setState({ fastDeliveryDisabled: null });
          hooks.onStart?.();
        },
        onSuccess: answer => {
          const refused = answer.listShipping.find(this.checkShippingHasFastDeliveryDisabled);
          if (refused) this.setState({ fastDeliveryDisabled: refused.fastDeliveryDisabled });
          return hooks.onSuccess?.(answer);
        },
        onError: hooks.onError,
      },
    );
  }
}
