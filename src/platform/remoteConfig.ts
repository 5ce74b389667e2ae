import { openStore } from '~/platform/storage';
import { buildEnvironment } from './buildEnvironment';
import { askBackend } from './localBackend';

type ConfigValue = string | number | boolean;

const FETCH_LIMIT = 3_000;
/** How long a start that has values waits for newer ones. */
const REFRESH_LIMIT = 500;
const store = openStore('remote-config');
const readKept = (): Record<string, ConfigValue> => JSON.parse(store.get('values') ?? '{}') ?? {};
let values = readKept();
let minimumInterval = 0;

/** How old the held values may be before a fetch asks for newer ones. */
export function setMinimumFetchInterval(milliseconds: number): void {
  minimumInterval = milliseconds;
}

async function fetchValues(): Promise<void> {
  const fetched = await askBackend<unknown>(`remote-config?app=${buildEnvironment.APP_NAME}`, {
    timeout: FETCH_LIMIT,
  });
  if (!fetched || typeof fetched !== 'object') throw new Error('The remote config has no values');
  store.set('values', JSON.stringify(fetched));
  store.set('fetched-at', String(Date.now()));
}

/** Brings the newest values into force. What comes too late is kept for the next start. */
export async function fetchAndActivate(): Promise<void> {
  const fetchedAt = store.get('fetched-at');
  const age = Date.now() - Number(fetchedAt ?? 0);
  // A phone's clock may have been set back since.
  if (age < 0 || age >= minimumInterval) {
    const fetching = fetchValues();
    const limit = new Promise(resolve => setTimeout(resolve, REFRESH_LIMIT));
    await (fetchedAt ? Promise.race([fetching, limit]) : fetching);
    values = readKept();
  }
}

export function getRemoteValue(key: string): ConfigValue | undefined {
  return values[key];
}
