import { useState } from 'react';
import { navigate, startOver } from '../../core/navigation';
import { withCode } from '../../core/protectedRequest';
import { usePointsTransfer } from '../../providers/PointsTransferProvider';
import { useCommonFailurePage } from '../../routes/useFailurePage';

/** Sends the points once, and leads on from there, however it ends. */
export function useSending() {
  const { sendPointsTransfer, loading } = usePointsTransfer();
  const showCommonPage = useCommonFailurePage();
  const [isRefused, setIsRefused] = useState(false);

  const send = () =>
    withCode(
      'p2p',
      ({ MFA_Code, MFA_Token, MFA_TransactionID, Capability } = {}) =>
        sendPointsTransfer(MFA_Code, MFA_Token, MFA_TransactionID, Capability),
      outcome => {
        if (outcome.kind === 'done') return startOver('P2PSuccess');
        const { status = 0 } = outcome.answer ?? {};
        if (status === 400) {
          // The code's screen may lie over the summary.
          navigate('P2PSummary');
          setIsRefused(true);
        } else if (!showCommonPage(outcome)) {
          navigate('P2PError', { isInDoubt: status === 0 || status >= 500 });
        }
      },
    );

  return { send, isSending: loading, isRefused, forgetRefusal: () => setIsRefused(false) };
}
