import { useEffect, useRef } from 'react';

const PAUSE = 300;

/** Runs what the customer has chosen, which may ask later whether it is still their last choice. */
export type Choose = (run: (isLast: () => boolean) => void) => void;

/** Of choices that follow one another quickly only the last one counts. */
export function useLastChoice(): Choose {
  const last = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    return () => {
      clearTimeout(last.current);
      last.current = undefined;
    };
  }, []);
  return run => {
    clearTimeout(last.current);
    const timer = setTimeout(() => run(() => last.current === timer), PAUSE);
    last.current = timer;
  };
}
