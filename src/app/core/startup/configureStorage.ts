import { randomUUID } from 'expo-crypto';
import { buildEnvironment } from '~/platform/buildEnvironment';
import { readSecret, writeSecret } from '~/platform/keychain';
import { Container } from '../container';
import { PasswordVaultService } from '../environment';
import { SecureStorageService, STORAGE_KEY } from '../storage';

/** Ciphers the encrypted store with a key of this phone's own. Later starts open the store with it. */
export async function encryptStorage(): Promise<void> {
  if (readSecret(STORAGE_KEY)) return;
  const key = randomUUID().replaceAll('-', '');
  writeSecret(STORAGE_KEY, key);
  Container.get(SecureStorageService).encrypt(key);
}

/**
 * Copies the remote environment into the encrypted store. Out of reach, the one of the last start stays; once deleted, it
 * no longer counts.
 */
export async function configEnvs(): Promise<void> {
  const read = Container.get(PasswordVaultService).getEnvironmentVariables();
  const remote = await read.then(found => found ?? {}).catch(() => undefined);
  if (!remote) return;
  const store = Container.get(SecureStorageService);
  const settings = Object.fromEntries(Object.entries(remote).filter(([, value]) => value !== null));
  const withdrawn = Object.keys(buildEnvironment).filter(key => !(key in settings));
  for (const key of withdrawn) store.remove(key);
  store.setObjectAsKeyValuePair(settings);
}
