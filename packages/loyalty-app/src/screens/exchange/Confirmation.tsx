/*
 * Runs the final confirmation for both exchange screens, which supply the content, the sending and
 * the refreshing. A press sends the decision, and the outcome leads to the success page, to a
 * dialog about an earlier identical exchange, or to a failure page with a retry. The voucher
 * provider's isExchanging flag drives the button's loading state and the handling of the way back.
 */
import { type ReactNode, useEffect, useState } from 'react';
import type { Decision } from '../../core/decisions';
import { isOpen, navigate, startOver } from '../../core/navigation';
import type { Failed } from '../../core/outcome';
import { Button } from '../../kit/Button';
import { useAnalytics } from '../../providers/AnalyticsProvider';
import { type ExchangeOutcome, useVoucher } from '../../providers/VoucherProvider';
import { DoneBefore } from '../../routes/DoneBefore';
import { Page } from '../../routes/Page';
import { useDecision } from '../../routes/useDecision';
import { useFailurePage } from '../../routes/useFailurePage';
import { useWayBack } from '../../routes/useWayBack';

interface ConfirmationProps {
  /** The screen that shows this */
  page: 'ExchangeMultiItems' | 'ExchangeNoCart';
  successPage: 'SuccessExchangeMultiItems' | 'SuccessExchangeNoCart';
  /** The one before, which shows what the programme has changed */
  reviewPage: 'Bag' | 'NoCartBag';
  params?: object;
  canExchange: boolean;
  /**
   * The outcome arrives through onEnd; the resolved promise itself carries no result.
   */
  send(decision: Decision, onEnd: (outcome: ExchangeOutcome) => void): Promise<void>;
  /** Fetches prices, and what can still be had. */
  refresh(): void;
  /** What is exchanged */
  children: ReactNode;
}

const notDone = 'Sua troca não foi concluída';
/**
 * Only these two reasons assure the member that the points are untouched. Any other failure uses
 * the unknown text, which doesn't claim that.
 */
const reasons: Partial<Record<Failed['why'], { title: string; message: string }>> = {
  refused: {
    title: notDone,
    message: 'O programa não aceitou esta troca. Seus pontos continuam com você.',
  },
  unreachable: {
    title: notDone,
    message: 'Sem conexão com a Zolt. A troca não foi enviada, e seus pontos continuam com você.',
  },
};
const unknown = {
  title: 'Ops! Algo deu errado',
  message:
    'Não recebemos a confirmação. Tente novamente: se a troca já foi feita, seus pontos não são usados outra vez.',
};

/** The last step before the points go. It exchanges once, and leads on from there, however it ends. */
export function Confirmation({
  page,
  successPage,
  reviewPage,
  params,
  canExchange,
  send,
  refresh,
  children,
}: ConfirmationProps) {
  // Passed to send alike for the first try, a retry and a deliberate repeat.
  const decision = useDecision();
  const { isExchanging } = useVoucher();
  const { trackScreenView, trackLogEvent } = useAnalytics();
  const [wasDoneBefore, setWasDoneBefore] = useState(false);
  const showFailure = useFailurePage();
  const leave = useWayBack(isExchanging);

  // The void drops the call's return value, which React would otherwise take for a cleanup
  // function.
  useEffect(() => void trackScreenView('page_view', 'confirmar-troca'), [trackScreenView]);

  const exchange = (): Promise<void> =>
    send(decision, outcome => {
      // An outcome that comes after this screen has been left must not move the member elsewhere.
      if (!isOpen(page)) return;
      if (outcome.kind === 'done') return startOver(successPage);
      if (outcome.kind === 'earlier') {
        // The code's screen may lie over this one.
        navigate(page, params);
        return setWasDoneBefore(true);
      }
      // Only a refusal refreshes the data, so that the review page can show what has changed.
      const isRefused = outcome.kind === 'failed' && outcome.why === 'refused';
      if (isRefused) refresh();
      // For "unreachable" the matching text is spread in. An outcome that isn't "failed", or a
      // reason without an entry, gives a falsy value and falls back to unknown.
      showFailure(outcome, {
        ...((outcome.kind === 'failed' && reasons[outcome.why]) || unknown),
        origin: 'redemption',
        contentEventCategory: 'confirmar-troca:ops-algo-deu-errado',
        tagScreenView: 'confirmar-troca/ops-algo-deu-errado',
        // After a refusal this only leads back to the review page and sends nothing. Otherwise it
        // returns to this screen and sends again at once.
        tryAgain() {
          // What was refused is first looked at again.
          navigate(isRefused ? reviewPage : page, params);
          if (!isRefused) void exchange();
        },
      });
    });

  const confirm = () => {
    void trackLogEvent('confirmar-troca', 'clique:botao', 'confirmar-troca');
    void exchange();
  };
  const close = () => setWasDoneBefore(false);

  return (
    <Page
      title="Confirmar troca"
      onLeave={leave}
      foot={
        <Button text="Confirmar troca" loading={isExchanging} disabled={!canExchange} onPress={confirm} />
      }
    >
      {children}
      <DoneBefore
        visible={wasDoneBefore}
        title="Esta troca já foi feita"
        text="Você tinha confirmado a mesma troca, e a resposta não chegou. Ela foi feita e está em Minhas trocas."
        leave={['Ver minhas trocas', () => startOver('MyExchanges')]}
        again={[
          'Trocar mais uma vez',
          () => {
            // Closes the dialog first, so it doesn't cover the new attempt. This calls exchange
            // directly, without the click event that confirm logs.
            close();
            void exchange();
          },
        ]}
        onClose={close}
      />
    </Page>
  );
}
