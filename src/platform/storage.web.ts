import type { TextStore } from './storage';

const memory = new Map<string, string>();

/** The browser's storage, or the memory where there is none or the customer forbids it. */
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
  const all = () => (storage ? Object.keys(storage) : [...memory.keys()]);
  return {
    get: key => (storage ? storage.getItem(prefix + key) : memory.get(prefix + key)) ?? undefined,
    set: (key, value) => {
      if (storage) storage.setItem(prefix + key, value);
      else memory.set(prefix + key, value);
    },
    remove: key => {
      storage?.removeItem(prefix + key);
      memory.delete(prefix + key);
    },
    keys: () =>
      all()
        .filter(key => key.startsWith(prefix))
        .map(key => key.slice(prefix.length)),
    encrypt: () => {},
    decrypt: () => {},
  };
}
