import { useEffect, useState } from 'react';

/** Seconds that are left, also after the phone has slept meanwhile, and a way to begin anew. */
export function useCountdown(from: number): [secondsLeft: number, restart: (seconds?: number) => void] {
  const [secondsLeft, setSecondsLeft] = useState(from);
  const [end, setEnd] = useState(() => Date.now() + from * 1000);

  useEffect(() => {
    const timer = setInterval(() => {
      const left = Math.max(0, Math.round((end - Date.now()) / 1000));
      setSecondsLeft(left);
      if (left === 0) clearInterval(timer);
    }, 1000);
    return () => clearInterval(timer);
  }, [end]);

  const restart = (seconds = from) => {
    setSecondsLeft(seconds);
    setEnd(Date.now() + seconds * 1000);
  };
  return [secondsLeft, restart];
}
