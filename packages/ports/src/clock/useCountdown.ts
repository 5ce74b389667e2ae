import { useEffect, useState } from 'react';

const SECOND = 1000;

const secondsUntil = (time: number): number => Math.max(0, Math.ceil((time - Date.now()) / SECOND)) || 0;

/** Whole seconds until a time. They are read from the clock, since timers stand still while a phone sleeps. */
export function useSecondsUntil(time: number): number {
  const [left, setLeft] = useState(() => ({ time, seconds: secondsUntil(time) }));
  // Another time counts from its first frame.
  if (!Object.is(left.time, time)) setLeft({ time, seconds: secondsUntil(time) });

  const isOver = left.seconds === 0;
  useEffect(() => {
    if (isOver) return;
    // biome-ignore lint/plugin: this is the one that reads the clock
    const timer = setInterval(() => setLeft({ time, seconds: secondsUntil(time) }), SECOND);
    return () => clearInterval(timer);
  }, [time, isOver]);
  return left.seconds;
}

/** Seconds that are left of so many, and a way to begin anew. */
export function useCountdown(from: number): [secondsLeft: number, restart: (seconds?: number) => void] {
  const [end, setEnd] = useState(() => Date.now() + from * SECOND);
  return [useSecondsUntil(end), (seconds = from) => setEnd(Date.now() + seconds * SECOND)];
}
