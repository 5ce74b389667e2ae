import { readSecret } from '~/platform/keychain';
import { openStore, type TextStore } from '~/platform/storage';
import { recordError } from './crashReporting';

/** A store that lasts as long as the app runs. */
export function openMemory(): TextStore {
  const held = new Map<string, string>();
  return {
    get: key => held.get(key),
    set: (key, value) => void held.set(key, value),
    remove: key => void held.delete(key),
    keys: () => [...held.keys()],
    encrypt: () => {},
    decrypt: () => {},
  };
}

/**
 * The store that is ciphered with this secret of the keychain, or in the clear while there is none. When the phone can't
 * read the secret, this start goes without the store: opening it with another key would empty it.
 */
export function openSecretStore(id: string, secretName: string): TextStore {
  let key: string | undefined;
  try {
    key = readSecret(secretName);
  } catch (error) {
    recordError(error as Error);
    return openMemory();
  }
  return openStore(id, key);
}
