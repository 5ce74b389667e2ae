import { type Ended, sendWithCode } from '../core/protectedRequest';
import { type CartItem, loadItemsBag } from '../store/bag';
import { loadBalance } from '../store/balance';
import { dispatch, getState } from '../store/store';
import { createProvider } from './createProvider';
import type { Order } from './OrderProvider';
import type { ProviderState } from './ProviderState';
import { useProviderState } from './useProviderState';

/** What the programme answers to an exchange */
export interface ExchangeConfirmation extends Order {
  voucherNumber: string;
}

export type ExchangeOutcome = Ended<ExchangeConfirmation>;

type OnEnd = (outcome: ExchangeOutcome) => void;

/** The SKU of a reward as its page gives it */
export interface WantedSku {
  repositoryId: string;
  salePrices?: { zoltPriceGroup?: number | null };
  listPrices?: { zoltPriceGroup?: number | null };
}

/** What a reward costs in points; 0 for one that has no price and can't be had. */
export const pointsOf = ({ salePrices, listPrices }: Omit<WantedSku, 'repositoryId'>): number =>
  salePrices?.zoltPriceGroup || listPrices?.zoltPriceGroup || 0;

/** Pays in money what the points don't cover. */
export interface CardPayment {
  /** Of the card gateway, in place of the card */
  Token: string;
  /** In reais */
  Value: number;
  Installments: number;
  HolderTaxId: string;
  BillingAddress: Record<string, string>;
}

const initial = {
  /** The exchange that has just been made */
  confirmation: undefined as ExchangeConfirmation | undefined,
  /** What was in the bag for it */
  exchangedItems: [] as CartItem[],
  /** An exchange is being made, or taken back. */
  isExchanging: false,
};

function createOperations(self: ProviderState<typeof initial>) {
  /** One after the other: a second tap does nothing. The member's points have changed when it is done. */
  async function change<Data>(
    path: string,
    body: object,
    onEnd: (outcome: Ended<Data>) => void,
  ): Promise<void> {
    if (self.read().isExchanging) return;
    self.change({ isExchanging: true });
    try {
      await sendWithCode<Data>(path, body, outcome => {
        if (outcome.kind === 'done') dispatch(loadBalance(self.memberNumber));
        onEnd(outcome);
      });
    } finally {
      self.change({ isExchanging: false });
    }
  }

  const exchange = (path: string, body: object, exchangedItems: CartItem[], onEnd: OnEnd) =>
    change<ExchangeConfirmation>(path, body, outcome => {
      if (outcome.kind === 'done') self.change({ confirmation: outcome.data, exchangedItems });
      onEnd(outcome);
    });

  return {
    /**
     * Exchanges all that is in the bag for the total that the member sees there. When the programme asks for a code, the
     * code's screen opens; `onEnd` hears how it ended in any case.
     */
    exchangeBag(onEnd: OnEnd, card?: CardPayment): Promise<void> {
      const { data, cartAmount } = getState().bag;
      const items = data.map(({ commerceItemId, quantity }) => ({ commerceItemId, quantity }));
      const body = { MemberNumber: self.memberNumber, Points: cartAmount, Items: items };
      return exchange(
        `member/${self.memberNumber}/orders`,
        card ? { ...body, Card: card } : body,
        data,
        outcome => {
          // The bag is empty then, also for whoever doesn't wait for the success page.
          if (outcome.kind === 'done') dispatch(loadItemsBag());
          onEnd(outcome);
        },
      );
    },

    /** The same for a single reward; `phone` for those that go to a number. */
    exchangeSku(sku: WantedSku, onEnd: OnEnd, phone?: string | null): Promise<void> {
      const body = { MemberNumber: self.memberNumber, SkuId: sku.repositoryId, Points: pointsOf(sku) };
      return exchange(
        `members/${self.memberNumber}/voucher`,
        phone ? { ...body, Phone: phone } : body,
        [],
        onEnd,
      );
    },

    /** Takes an exchange back, with the record of the cancellation. The points return at once. */
    cancelExchange: (
      cancellation: { VoucherNumber: string },
      onEnd: (outcome: Ended) => void,
    ): Promise<void> => change(`members/${self.memberNumber}/voucher/cancel`, cancellation, onEnd),

    clearVoucher: () => self.change(initial),
  };
}

/** The exchange that is being made */
export const [VoucherProvider, useVoucher] = createProvider(() =>
  useProviderState(initial, createOperations),
);
