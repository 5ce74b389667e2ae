import type { TextStore } from './storage';

/** What the browser doesn't keep: everything where it has no storage, and values that are too large for it. */
const memory = new Map<string, string>();

/** The browser's storage; none where there is none or the customer forbids it. */
function browserStorage(): Storage | undefined {
  try {
    return globalThis.localStorage;
  } catch {
    return undefined;
  }
}

/** A browser has no keychain, so a key would lie beside what it ciphers: the store stays as it is. */
export function openStore(id: string): TextStore {
  const storage = browserStorage();
  const prefix = `${id}/`;
  const remove = (key: string) => {
    storage?.removeItem(prefix + key);
    memory.delete(prefix + key);
  };
  return {
    get: key => memory.get(prefix + key) ?? storage?.getItem(prefix + key) ?? undefined,
    set: (key, value) => {
      remove(key);
      try {
        if (!storage) throw new Error('There is no storage');
        storage.setItem(prefix + key, value);
      } catch {
        memory.set(prefix + key, value);
      }
    },
    remove,
    keys: () =>
      [...memory.keys(), ...Object.keys(storage ?? {})]
        .filter(key => key.startsWith(prefix))
        .map(key => key.slice(prefix.length)),
    encrypt: () => {},
    decrypt: () => {},
  };
}
