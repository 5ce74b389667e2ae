import { useRef } from 'react';

/**
 * Runs an action at the first press and drops those that follow within `wait` milliseconds of the one before,
 * so that a double tap can't do a thing twice.
 */
export function useLeadingPress(action: (() => void) | undefined, wait = 0): (() => void) | undefined {
  const last = useRef(Number.NEGATIVE_INFINITY);
  if (!action || !wait) return action;
  return () => {
    const now = Date.now();
    const isFirst = now - last.current >= wait;
    last.current = now;
    if (isFirst) action();
  };
}
