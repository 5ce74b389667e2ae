import { createMMKV } from 'react-native-mmkv';

/** A key-value store of texts that answers at once. */
export interface TextStore {
  get(key: string): string | undefined;
  set(key: string, value: string): void;
  remove(key: string): void;
  keys(): string[];
  /** Ciphers the whole store with a key of 32 characters, under which it must be opened from then on. */
  encrypt(key: string): void;
  decrypt(): void;
}

export function openStore(id: string, encryptionKey?: string): TextStore {
  const store = createMMKV(encryptionKey ? { id, encryptionKey, encryptionType: 'AES-256' } : { id });
  return {
    get: key => store.getString(key),
    set: (key, value) => store.set(key, value),
    remove: key => {
      store.remove(key);
    },
    keys: () => store.getAllKeys(),
    encrypt: key => store.encrypt(key, 'AES-256'),
    decrypt: () => store.decrypt(),
  };
}
