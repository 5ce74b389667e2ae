import { isOpen, navigate, startOver } from '../../core/navigation';
import { type ExchangeOutcome, useVoucher } from '../../providers/VoucherProvider';
import { useFailurePage } from '../../routes/useFailurePage';

interface Exchange {
  send(onEnd: (outcome: ExchangeOutcome) => void): Promise<void>;
  /** The screen that the member confirms it on */
  page: 'ExchangeMultiItems' | 'ExchangeNoCart';
  successPage: 'SuccessExchangeMultiItems' | 'SuccessExchangeNoCart';
  /** The one before, which shows what the programme has changed */
  reviewPage: 'Bag' | 'NoCartBag';
  params?: object;
  /** Fetches prices, and what can still be had. */
  refresh(): void;
}

/** Exchanges points once, and leads on from there, however it ends. */
export function useExchange({ send, page, successPage, reviewPage, params, refresh }: Exchange) {
  const { isExchanging } = useVoucher();
  const showFailure = useFailurePage();

  const exchange = (): Promise<void> =>
    send(outcome => {
      if (!isOpen(page)) return;
      if (outcome.kind === 'done') return startOver(successPage);
      const status = outcome.answer?.status ?? 0;
      const isRefused = status >= 400 && status < 500;
      if (isRefused) refresh();
      showFailure(outcome, {
        title: 'Sua troca não foi concluída',
        message: isRefused
          ? 'O programa não aceitou esta troca. Seus pontos continuam com você.'
          : 'Não recebemos a confirmação. Tente novamente: se a troca já foi feita, seus pontos não são usados outra vez.',
        origin: 'redemption',
        contentEventCategory: 'confirmar-troca:ops-algo-deu-errado',
        tagScreenView: 'confirmar-troca/ops-algo-deu-errado',
        tryAgain() {
          // What was refused is first looked at again.
          navigate(isRefused ? reviewPage : page, params);
          if (!isRefused) void exchange();
        },
      });
    });

  return { exchange, isExchanging };
}
