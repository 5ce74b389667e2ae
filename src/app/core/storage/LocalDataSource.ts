import { openStore } from '~/platform/storage';
import { captureException } from '../logging/CrashlyticsService';
import type { StoredKey } from './storedKeys';

const store = openStore('plain-storage');

async function attempt<T>(read: () => T): Promise<T | null> {
  try {
    return read();
  } catch (error) {
    captureException(error);
    console.warn('The plain store could not be read', error);
    return null;
  }
}

async function safeSaveInAsyncStorage<T>(key: StoredKey, value: T): Promise<T> {
  if (key === undefined || value === undefined) throw new Error('undefined key or value');
  store.set(key, JSON.stringify(value));
  return value;
}

/** The plain store of JSON values. It keeps nothing secret; every instance works on the same storage. */
export class LocalDataSource {
  /** Stores a value, `null` included, and gives it back. */
  set<T>(key: StoredKey, value: T): Promise<T> {
    return safeSaveInAsyncStorage(key, value);
  }

  /** The stored value, or `null` when there is none that can be read. */
  get<T>(key: StoredKey): Promise<T | null> {
    return attempt(() => JSON.parse(store.get(key) ?? 'null'));
  }

  /** Pairs of key and stored text. */
  getMultiple(keys: StoredKey[]): Promise<[StoredKey, string | null][] | null> {
    return attempt(() => keys.map(key => [key, store.get(key) ?? null]));
  }

  async remove(key: StoredKey): Promise<void> {
    store.remove(key);
  }

  async getAllKeys(): Promise<StoredKey[]> {
    return store.keys() as StoredKey[];
  }

  async removeKeys(keys: StoredKey[]): Promise<void> {
    keys.forEach(store.remove);
  }
}
