import { useRef } from 'react';

const GUARD_TIME = 2000;

/** Runs an action at the first tap and drops others, until two seconds have passed since some tap. */
export function usePreventDoubleTap() {
  const isGuarded = useRef(false);
  function debounce(action: () => void): void {
    // Also a tap that is dropped ends the guard later.
    setTimeout(() => {
      isGuarded.current = false;
    }, GUARD_TIME);
    if (isGuarded.current) return;
    isGuarded.current = true;
    action();
  }
  return { debounce };
}
