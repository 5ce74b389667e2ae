import { openStore } from '~/platform/storage';
import { buildEnvironment } from './buildEnvironment';
import { askBackend } from './localBackend';

export type ConfigValue = string | number | boolean;

const FETCH_LIMIT = 3_000;
const store = openStore('remote-config');
let values: Record<string, ConfigValue> = JSON.parse(store.get('values') ?? '{}');
let minimumInterval = 0;

/** How old the held values may be before a fetch asks for newer ones. */
export function setMinimumFetchInterval(milliseconds: number): void {
  minimumInterval = milliseconds;
}

/** Replaces the values in force. They stay for the next start, should that one have no network. */
export async function fetchAndActivate(): Promise<void> {
  const age = Date.now() - Number(store.get('fetched-at') ?? 0);
  // A phone's clock may have been set back since.
  if (age >= 0 && age < minimumInterval) return;
  values = await askBackend(`remote-config?app=${buildEnvironment.APP_NAME}`, { timeout: FETCH_LIMIT });
  store.set('values', JSON.stringify(values));
  store.set('fetched-at', String(Date.now()));
}

export function getRemoteValue(key: string): ConfigValue | undefined {
  return values[key];
}
