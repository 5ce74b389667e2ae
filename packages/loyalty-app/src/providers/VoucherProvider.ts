import { type Ended, sendWithCode } from '../core/protectedRequest';
import type { CartItem } from '../store/bag';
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

const initial = {
  /** The exchange that has just been made */
  confirmation: undefined as ExchangeConfirmation | undefined,
  /** What was in the bag for it */
  exchangedItems: [] as CartItem[],
  isExchanging: false,
};

function createOperations(self: ProviderState<typeof initial>) {
  async function exchange(path: string, body: object, exchangedItems: CartItem[], onEnd: OnEnd) {
    if (self.read().isExchanging) return;
    self.change({ isExchanging: true });
    try {
      await sendWithCode<ExchangeConfirmation>(path, body, outcome => {
        if (outcome.kind === 'done') {
          self.change({ confirmation: outcome.data, exchangedItems });
          dispatch(loadBalance(self.memberNumber));
        }
        onEnd(outcome);
      });
    } finally {
      self.change({ isExchanging: false });
    }
  }

  return {
    /**
     * Exchanges all that is in the bag for the total that the member sees there. When the programme asks for a code, the
     * code's screen opens; `onEnd` hears how it ended in any case.
     */
    exchangeBag(onEnd: OnEnd): Promise<void> {
      const { data, cartAmount } = getState().bag;
      const items = data.map(({ commerceItemId, quantity }) => ({ commerceItemId, quantity }));
      return exchange(
        `member/${self.memberNumber}/orders`,
        { MemberNumber: self.memberNumber, Points: cartAmount, Items: items },
        data,
        onEnd,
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
    cancelExchange(cancellation: { VoucherNumber: string }, onEnd: (outcome: Ended) => void): Promise<void> {
      return sendWithCode(`members/${self.memberNumber}/voucher/cancel`, cancellation, outcome => {
        if (outcome.kind === 'done') dispatch(loadBalance(self.memberNumber));
        onEnd(outcome);
      });
    },

    clearVoucher: () => self.change(initial),
  };
}

/** The exchange that is being made */
export const [VoucherProvider, useVoucher] = createProvider(() =>
  useProviderState(initial, createOperations),
);
