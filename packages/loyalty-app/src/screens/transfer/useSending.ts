import { useState } from 'react';
import { navigate, startOver } from '../../core/navigation';
import { withCode } from '../../core/protectedRequest';
import { usePointsTransfer } from '../../providers/PointsTransferProvider';
import { useDecision } from '../../routes/useDecision';
import { useCommonFailurePage } from '../../routes/useFailurePage';

/** Sends the points once, and leads on from there, however it ends. */
export function useSending() {
  const decision = useDecision();
  const { sendPointsTransfer, loading } = usePointsTransfer();
  const showCommonPage = useCommonFailurePage();
  const [notice, setNotice] = useState<'refused' | 'earlier' | 'held'>();
  /** What was sent to the same person before, and may have arrived */
  const [pointsInDoubt, setPointsInDoubt] = useState('');

  /** The code's screen may lie over the summary. */
  const tell = (what: typeof notice) => {
    navigate('P2PSummary');
    setNotice(what);
  };

  const send = () =>
    withCode(
      'p2p',
      ({ MFA_Code, MFA_Token, MFA_TransactionID, Capability } = {}) =>
        sendPointsTransfer(MFA_Code, MFA_Token, MFA_TransactionID, Capability, decision),
      outcome => {
        if (outcome.kind === 'done') return startOver('P2PSuccess');
        if (outcome.kind === 'earlier') return tell('earlier');
        const why = outcome.kind === 'failed' ? outcome.why : undefined;
        if (outcome.kind === 'failed' && outcome.earlier) {
          setPointsInDoubt(Object(outcome.earlier).Points);
          return tell('held');
        }
        if (why === 'refused' && outcome.answer?.status === 400) return tell('refused');
        if (!showCommonPage(outcome)) navigate('P2PError', { why });
      },
    );

  const closeNotice = () => setNotice(undefined);
  const sendAnyway = () => {
    closeNotice();
    decision.isSure = notice === 'held';
    void send();
  };

  return { send, sendAnyway, isSending: loading, notice, pointsInDoubt, closeNotice };
}
