import { useEffect, useRef } from 'react';

/** Calls once nothing has come for a while, with what came last; not at all when the screen has gone. */
export function useDebounce<Given extends unknown[]>(
  run: (...given: Given) => void,
  wait = 1000,
): { call: (...given: Given) => void; cancel: () => void } {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return {
    call(...given) {
      clearTimeout(timer.current);
      timer.current = setTimeout(run, wait, ...given);
    },
    cancel: () => clearTimeout(timer.current),
  };
}
