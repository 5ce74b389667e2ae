import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';
import { clock } from './clock';

const MINUTE = 60_000;

const followers = new Set<() => void>();
let stop: (() => void) | undefined;

const tell = () => {
  for (const follower of [...followers]) follower();
};

function start(): () => void {
  // biome-ignore lint/plugin: those who follow it read the clock, also when the phone has slept
  const timer = setInterval(tell, MINUTE);
  const returns = AppState.addEventListener('change', tell);
  return () => {
    clearInterval(timer);
    returns.remove();
  };
}

function follow(follower: () => void): () => void {
  followers.add(follower);
  stop ??= start();
  return () => {
    followers.delete(follower);
    if (followers.size > 0) return;
    stop?.();
    stop = undefined;
  };
}

/**
 * What is read of the clock, for as long as it is shown: `useNow(() => isStoreOpen(fullTime, schedule))`. The component draws
 * anew when the answer is another one, to the minute.
 */
export const useNow = <Answer extends string | number | boolean | undefined>(read: () => Answer): Answer =>
  useSyncExternalStore(follow, read, read);

/** The time itself, to the minute, for what is worked out with it. */
export const useMinute = (): Date => new Date(useNow(() => clock.now().setSeconds(0, 0)));
