import { useRef } from 'react';
import { useVisitEffect } from '~/app/core/page';

const PAUSE = 300;

/** Runs what the customer has chosen, which may ask later whether it is still their last choice. */
export type Choose = (run: (isLast: () => boolean) => void) => void;

/** Of choices that follow one another quickly only the last one counts, and none once the customer is on another page. */
export function useLastChoice(): Choose {
  const last = useRef<ReturnType<typeof setTimeout>>(undefined);
  useVisitEffect(() => () => {
    clearTimeout(last.current);
    last.current = undefined;
  });
  return run => {
    clearTimeout(last.current);
    const timer = setTimeout(() => run(() => last.current === timer), PAUSE);
    last.current = timer;
  };
}
