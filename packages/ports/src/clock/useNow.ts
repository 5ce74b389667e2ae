import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { clock } from './clock';

const MINUTE = 60_000;

/** What the clock shows, to the minute, for texts that would soon be untrue. */
export function useNow(): Date {
  const [now, setNow] = useState(clock.now);
  useEffect(() => {
    const read = () => setNow(clock.now());
    // biome-ignore lint/plugin: it reads the clock, also when the phone has slept
    const timer = setInterval(read, MINUTE);
    const returns = AppState.addEventListener('change', read);
    return () => {
      clearInterval(timer);
      returns.remove();
    };
  }, []);
  return now;
}
