import { leadOn } from '../core/clients';
import { isInFront, navigate } from '../core/navigation';
import type { Ended } from '../core/protectedRequest';
import { useUser } from '../providers/UserProvider';

type Failure = Exclude<Ended, { kind: 'done' | 'earlier' }>;

/** Opens the page that some failures have everywhere: a fraud, a session at its end, maintenance. False for all others. */
export function useCommonFailurePage() {
  const { showFraud } = useUser();
  return (outcome: Failure): boolean => {
    const { isInDoubt = false } = outcome;
    if (outcome.kind === 'fraud') {
      showFraud(isInDoubt);
      return true;
    }
    if (outcome.why !== 'signedOut') return leadOn(outcome.answer?.status ?? 0, { isInDoubt });
    // The programme's own app has said so by itself.
    if (!isInFront('ExpiredSession')) navigate('ErrorStatus', { isInDoubt });
    return true;
  };
}

interface FailurePage {
  title: string;
  /** Where the programme hasn't said why */
  message: string;
  tryAgain: () => void;
  [parameter: string]: unknown;
}

/** Tells why something that spends points, or gives them back, has not been done. */
export function useFailurePage() {
  const showCommonPage = useCommonFailurePage();
  return (outcome: Failure, page: FailurePage): void => {
    if (showCommonPage(outcome)) return;
    const isUnknown = outcome.kind === 'failed' && outcome.why === 'unknown';
    const reason = !isUnknown && Object(Object(outcome.answer?.data).event).message;
    navigate('GenericError', { tag: false, ...page, message: reason || page.message });
  };
}
