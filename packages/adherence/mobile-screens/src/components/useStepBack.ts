import { useRefInject } from '@zq-bc/ports';
import { useRef } from 'react';

/**
 * Has the phone's own way back lead to the step before while there is one. What it gives is called before the screen is
 * left on purpose.
 */
export function useStepBack(isDue: boolean, goBack: () => void): () => void {
  const isLeaving = useRef(false);
  useRefInject('ScreenNavHook').useLeaveQuestion(isDue, leave => (isLeaving.current ? leave() : goBack()));
  return () => {
    isLeaving.current = true;
  };
}
