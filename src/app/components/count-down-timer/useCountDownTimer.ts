import { InFrontContext } from '@zq-bc/design-system';
import { backendNow } from '@zq-bc/ports';
import { use, useEffect, useEffectEvent, useState } from 'react';
import { AppState } from 'react-native';

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** "2024-05-10 23:59:59", as the back end writes it, in a form that can be read. */
export const formatDate = (text: string): string => text.replace(' ', 'T');

export function calculateCountdownFromNow(date: string) {
  const left = new Date(date).getTime() - backendNow();
  // An unreadable date has nothing left either.
  if (!(left >= 0)) return { expired: true, values: { days: 0, hours: 0, minutes: 0, seconds: 0 } };
  return {
    expired: false,
    values: {
      days: Math.floor(left / DAY),
      hours: Math.floor((left % DAY) / HOUR),
      minutes: Math.floor((left % HOUR) / MINUTE),
      seconds: Math.floor((left % MINUTE) / SECOND),
    },
  };
}

interface CountDown {
  date: string;
  /** Called once when the time is over. */
  onFinished?: () => void;
}

/** The time left until a date, counted every second while it can be seen. */
export function useCountDownTimer({ date, onFinished }: CountDown) {
  const isInFront = use(InFrontContext);
  const read = () => ({ date, isInFront, ...calculateCountdownFromNow(date) });
  const [left, setLeft] = useState(read);
  const finish = useEffectEvent(() => onFinished?.());
  const count = useEffectEvent(() => {
    if (AppState.currentState !== 'background') setLeft(read());
  });
  // Another offer counts from its first frame, also after the end of the one before, and so does one that is back in sight.
  if (left.date !== date || left.isInFront !== isInFront) setLeft(read());

  const { expired } = left;
  const ended = expired ? date : undefined;
  useEffect(() => {
    if (ended !== undefined) finish();
  }, [ended]);
  useEffect(() => {
    if (expired || !isInFront) return;
    // biome-ignore lint/plugin: reads the clock each time
    const timer = setInterval(() => count(), SECOND);
    return () => clearInterval(timer);
  }, [expired, isInFront]);

  const { days, hours, minutes, seconds } = left.values;
  return { minutes, seconds, totalyHours: days * 24 + hours, expired };
}
