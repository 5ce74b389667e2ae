import { clock } from '@zq-bc/ports';
import { Platform } from 'react-native';
import { openStore } from '~/platform/storage';

const store = openStore('awaited-picture');
const SINCE = 'since';
/** Whoever comes back later has given up. */
const LIMIT = 30 * 60_000;

/** Every picture is asked of the camera or the gallery through this, since Android may end the app behind them. */
export async function awaitPicture<T>(launch: () => Promise<T>): Promise<T> {
  store.set(SINCE, String(Number(clock.now())));
  try {
    return await launch();
  } finally {
    store.remove(SINCE);
  }
}

/**
 * Whether the app has just been ended that way. The picture itself can't be had: the picker's `getPendingResultAsync` only
 * knows those for which the same process still runs.
 */
export function hasLostPicture(): boolean {
  const since = Number(store.get(SINCE) ?? 0);
  store.remove(SINCE);
  return Platform.OS === 'android' && Number(clock.now()) - since < LIMIT;
}
