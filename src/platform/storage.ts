import { createMMKV } from 'react-native-mmkv';
import { recordError } from './crashReporting';
import { withSpareMemory } from './spareMemory';

/** A key-value store of texts that answers at once. */
export interface TextStore {
  get(key: string): string | undefined;
  /** Never fails: what the phone has no room for is kept as long as the app runs. */
  set(key: string, value: string): void;
  remove(key: string): void;
  keys(): string[];
  /** Ciphers the whole store with a key of 32 characters, under which it must be opened from then on. */
  encrypt(key: string): void;
  decrypt(): void;
}

/** One report for each run says it. */
let isFull = false;

export function openStore(id: string, encryptionKey?: string): TextStore {
  const store = createMMKV(encryptionKey ? { id, encryptionKey, encryptionType: 'AES-256' } : { id });
  const room = withSpareMemory(id, {
    get: key => store.getString(key),
    set: (key, value) => {
      try {
        store.set(key, value);
      } catch (error) {
        if (!isFull) recordError(error as Error);
        isFull = true;
        throw error;
      }
    },
    remove: key => {
      store.remove(key);
    },
    keys: () => store.getAllKeys(),
  });
  return {
    ...room,
    encrypt: key => store.encrypt(key, 'AES-256'),
    decrypt: () => store.decrypt(),
  };
}
