import type { Decided, DecidedRequest, Decision } from '../core/decisions';
import { type Ended, sendProtected, withCode } from '../core/protectedRequest';
import type { Answer } from '../core/RestClient';
import { loadItemsBag } from '../store/bag';
import { loadBalance } from '../store/balance';
import { dispatch, getState } from '../store/store';
import { createProvider } from './createProvider';
import type { Order } from './OrderProvider';
import type { ProviderState } from './ProviderState';
import { useProviderState } from './useProviderState';

/** What the programme answers to an exchange */
interface ExchangeConfirmation extends Order {
  voucherNumber: string;
}

export type ExchangeOutcome = Ended<Decided<ExchangeConfirmation>>;

type OnEnd = (outcome: ExchangeOutcome) => void;

/** The SKU of a reward as its page gives it */
interface WantedSku {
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

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

const initial = {
  /** The exchange that has just been made */
  confirmation: undefined as ExchangeConfirmation | undefined,
  /** An exchange is being made, or taken back. */
  isExchanging: false,
  /** Counts what was exchanged or taken back, also where nobody has confirmed it: lists from before are out of date. */
  changes: 0,
};

function createOperations(self: ProviderState<typeof initial>) {
  /** One after the other: a second tap does nothing. The member's points have changed when it is done. */
  async function change<Data>(
    request: DecidedRequest,
    onEnd: (outcome: Ended<Decided<Data>>) => void,
  ): Promise<void> {
    if (self.read().isExchanging) return;
    self.change({ isExchanging: true });
    try {
      await withCode(
        'redemption',
        proof => sendProtected<Data>(request, proof),
        outcome => {
          const isDone = outcome.kind === 'done' || outcome.kind === 'earlier';
          if (isDone) dispatch(loadBalance(self.memberNumber));
          if (isDone || (outcome.kind === 'failed' && outcome.why === 'unknown'))
            self.change({ changes: self.read().changes + 1 });
          onEnd(outcome);
        },
      );
    } finally {
      self.change({ isExchanging: false });
    }
  }

  const exchange = (wanted: Omit<DecidedRequest, 'isDone'>, onEnd: OnEnd) => {
    // One that is made alone is known by its voucher.
    const isDone = ({ data }: Answer) => Boolean(Object(data).OrderNumber || Object(data).voucherNumber);
    const request = { ...wanted, isDone };
    return change<ExchangeConfirmation>(request, outcome => {
      if (outcome.kind === 'done' || outcome.kind === 'earlier') self.change({ confirmation: outcome.data });
      onEnd(outcome);
    });
  };

  return {
    /**
     * Exchanges all that is in the bag for the total that the member sees there. When the programme asks for a code, the
     * code's screen opens; `onEnd` hears how it ended in any case.
     */
    exchangeBag(decision: Decision, onEnd: OnEnd, card?: CardPayment): Promise<void> {
      const { data, cartAmount } = getState().bag;
      const items = data
        .map(({ commerceItemId, quantity }) => ({ commerceItemId, quantity }))
        .sort((one, other) => (one.commerceItemId < other.commerceItemId ? -1 : 1));
      const request = {
        decision,
        path: `member/${self.memberNumber}/orders`,
        body: { MemberNumber: self.memberNumber, Points: cartAmount, Items: items },
        payment: card && { Card: card },
        // In a bag that is filled anew the same rewards have other numbers, and another order.
        wish: data
          .map(({ catRefId, quantity, additionalInfo }) => [
            catRefId,
            Number(quantity),
            additionalInfo?.phone,
          ])
          .sort(),
      };
      return exchange(request, outcome => {
        const isThisBag = outcome.kind === 'earlier' && isSame(Object(outcome.body).Items, items);
        // The bag is empty then, also for whoever doesn't wait for the success page.
        if (outcome.kind === 'done' || isThisBag) dispatch(loadItemsBag());
        onEnd(isThisBag ? { ...outcome, kind: 'done' } : outcome);
      });
    },

    /** The same for a single reward; `phone` for those that go to a number. */
    exchangeSku(decision: Decision, sku: WantedSku, onEnd: OnEnd, phone?: string | null): Promise<void> {
      const wish = { SkuId: sku.repositoryId, ...(phone && { Phone: phone }) };
      const body = { MemberNumber: self.memberNumber, ...wish, Points: pointsOf(sku) };
      return exchange({ decision, path: `members/${self.memberNumber}/voucher`, body, wish }, onEnd);
    },

    /** Takes an exchange back, with the record of the cancellation. The points return at once. */
    cancelExchange(
      decision: Decision,
      cancellation: { VoucherNumber: string },
      onEnd: (outcome: Ended) => void,
    ): Promise<void> {
      const path = `members/${self.memberNumber}/voucher/cancel`;
      const wish = cancellation.VoucherNumber;
      return change({ decision, path, body: cancellation, wish, isDone: () => true }, onEnd);
    },

    clearVoucher: () => self.change({ confirmation: undefined }),
  };
}

/** The exchange that is being made */
export const [VoucherProvider, useVoucher] = createProvider(() =>
  useProviderState(initial, createOperations),
);
