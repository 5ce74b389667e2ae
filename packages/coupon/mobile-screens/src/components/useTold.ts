import { type Followed, useNotice } from '@zq-bc/ports';
import { useLayoutEffect, useState } from 'react';

interface Told {
  error: string;
  success: string;
}

/** What either controller told last, and for a while what came of it. Nothing before the first time. */
export function useTold<State extends Told>(controller: Followed<State>, other?: Followed<State>) {
  const [told, setTold] = useState<State>();
  const [notice, setNotice] = useNotice();
  useLayoutEffect(() => {
    const hear = (state: State) => {
      const message = state.error || state.success;
      setTold(state);
      setNotice(message ? { message, isGood: !state.error } : undefined);
    };
    const stops = [controller.subscribe(hear), other?.subscribe(hear)];
    return () => {
      for (const stop of stops) stop?.();
    };
  }, [controller, other, setNotice]);
  return [told, notice] as const;
}
