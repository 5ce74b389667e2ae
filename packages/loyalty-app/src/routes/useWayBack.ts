import { goBack } from '../core/navigation';
import { useBackButton } from './useBackButton';

/** The way back from a screen that sends something: shut while that runs, since whoever left wouldn't learn how it ended. */
export function useWayBack(isSending: boolean, leave = goBack): () => void {
  const leaveAfterwards = () => {
    if (!isSending) leave();
  };
  useBackButton(leaveAfterwards);
  return leaveAfterwards;
}
