import { useEffect, useState } from 'react';

/** Whether the component has been on show for this many milliseconds. */
export function useElapsed(duration: number): boolean {
  const [isOver, setOver] = useState(false);
  useEffect(() => {
    const timer = setTimeout(setOver, duration, true);
    return () => clearTimeout(timer);
  }, [duration]);
  return isOver;
}
