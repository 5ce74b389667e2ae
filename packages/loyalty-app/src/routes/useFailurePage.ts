import { leadOn } from '../core/clients';
import { navigate } from '../core/navigation';
import type { Ended } from '../core/protectedRequest';
import { useUser } from '../providers/UserProvider';

interface FailurePage {
  title: string;
  /** Where the programme hasn't said why */
  message: string;
  tryAgain: () => void;
  [parameter: string]: unknown;
}

/** Tells why something that spends points, or gives them back, has not been done. */
export function useFailurePage() {
  const { showFraud } = useUser();
  return (outcome: Exclude<Ended, { kind: 'done' }>, page: FailurePage): void => {
    const { status = 0, data } = (outcome.kind !== 'fraud' && outcome.answer) || {};
    const reason = status < 500 && Object(Object(data).event).message;
    if (outcome.kind === 'fraud') showFraud();
    else if (status === 401) navigate('ErrorStatus');
    else if (!leadOn(status))
      navigate('GenericError', { tag: false, ...page, message: reason || page.message });
  };
}
