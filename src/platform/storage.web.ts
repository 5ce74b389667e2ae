import { withSpareMemory } from './spareMemory';
import type { TextStore } from './storage';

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
  const room = withSpareMemory(id, {
    get: key => storage?.getItem(prefix + key) ?? undefined,
    set: (key, value) => {
      if (!storage) throw new Error('There is no storage');
      storage.setItem(prefix + key, value);
    },
    remove: key => storage?.removeItem(prefix + key),
    keys: () =>
      Object.keys(storage ?? {})
        .filter(key => key.startsWith(prefix))
        .map(key => key.slice(prefix.length)),
  });
  return { ...room, encrypt: () => {}, decrypt: () => {} };
}
