import { HoldScreen } from '@zq-bc/ports';
import { use, useEffect, useEffectEvent } from 'react';
import { goBack } from '../core/navigation';
import { useBackButton } from './useBackButton';

/**
 * The way back from a screen that sends something: shut while that runs, as is the way out of the programme, since whoever
 * left wouldn't learn how it ended.
 */
export function useWayBack(isSending: boolean, leave = goBack): () => void {
  const holdHost = useEffectEvent(use(HoldScreen));
  useEffect(() => (isSending ? holdHost() : undefined), [isSending]);

  const leaveAfterwards = () => {
    if (!isSending) leave();
  };
  useBackButton(leaveAfterwards);
  return leaveAfterwards;
}
