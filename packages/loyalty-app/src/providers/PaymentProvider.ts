import { cardGatewayClient } from '../core/clients';
import { getPaymentKeyPublic } from '../core/settings';
import { createProvider } from './createProvider';
import type { ProviderState } from './ProviderState';
import { useProviderState } from './useProviderState';

export interface CardToken {
  id: string;
  type: string;
  card: { last_four_digits: string; holder_name: string };
}

const initial = {
  /** Null after a failure */
  cardToken: undefined as CardToken | null | undefined,
  isLoadingCardToken: false,
};

const createOperations = (self: ProviderState<typeof initial>) => ({
  /** Trades a card for a token at the card gateway; the programme never sees the number. */
  async generateCardToken(
    number: string,
    holder_name: string,
    exp_month: string | number,
    exp_year: string | number,
    cvv: string,
    label?: string,
  ): Promise<CardToken | undefined> {
    const card = { number, holder_name, exp_month, exp_year, cvv, label };
    const { answer } = await self.load<CardToken>({
      what: 'token',
      flag: 'isLoadingCardToken',
      send: () => cardGatewayClient.post(`tokens?appId=${getPaymentKeyPublic()}`, { type: 'card', card }),
      done: ({ data }) => ({ cardToken: data }),
      failed: () => ({ cardToken: null }),
    });
    return answer?.data;
  },
});

/** The card that pays a part of an exchange */
export const [PaymentProvider, usePayment] = createProvider(() =>
  useProviderState(initial, createOperations),
);
