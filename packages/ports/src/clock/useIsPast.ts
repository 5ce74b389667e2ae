import { useEffect, useState } from 'react';

const SECOND = 1000;
const hasCome = (time: number): boolean => time <= Date.now();

/** Whether a time has come. The component redraws only then, also when the phone has slept until after it. */
export function useIsPast(time: number): boolean {
  const [last, setLast] = useState(() => ({ time, isPast: hasCome(time) }));
  if (!Object.is(last.time, time)) setLast({ time, isPast: hasCome(time) });

  const isAwaited = !last.isPast && !Number.isNaN(time);
  useEffect(() => {
    if (!isAwaited) return;
    // biome-ignore lint/plugin: it reads the clock each time
    const timer = setInterval(() => hasCome(time) && setLast({ time, isPast: true }), SECOND);
    return () => clearInterval(timer);
  }, [time, isAwaited]);
  return last.isPast;
}
