import { leadOn } from '../core/clients';
import { navigate } from '../core/navigation';
import type { Ended } from '../core/protectedRequest';
import { useUser } from '../providers/UserProvider';

type Failed = Exclude<Ended, { kind: 'done' }>;

/** Opens the page that some failures have everywhere: a fraud, a session at its end, maintenance. False for all others. */
export function useCommonFailurePage() {
  const { showFraud } = useUser();
  return (outcome: Failed): boolean => {
    const status = outcome.answer?.status ?? 0;
    if (outcome.kind === 'fraud') showFraud();
    else if (status === 401) navigate('ErrorStatus');
    else return leadOn(status);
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
  return (outcome: Failed, page: FailurePage): void => {
    if (showCommonPage(outcome)) return;
    const { status = 0, data } = outcome.answer ?? {};
    const reason = status < 500 && Object(Object(data).event).message;
    navigate('GenericError', { tag: false, ...page, message: reason || page.message });
  };
}
