import { randomUUID } from 'expo-crypto';
import { buildEnvironment } from '~/platform/buildEnvironment';
import { readSecret, writeSecret } from '~/platform/keychain';
import type { DocumentData } from '~/platform/remoteDocuments';
import { openSecretStore } from '~/platform/secretStore';
import { Container } from '../container';
import { PasswordVaultService } from '../environment';
import { captureException } from '../logging';
import { SecureStorageService, STORAGE_KEY } from '../storage';

/** Ciphers the encrypted store with a key of this phone's own. Later starts open the store with it. */
export async function encryptStorage(): Promise<void> {
  const key = randomUUID().replaceAll('-', '');
  try {
    if (readSecret(STORAGE_KEY)) return;
    writeSecret(STORAGE_KEY, key);
  } catch (error) {
    // Some phones' key stores refuse to write. Nobody could read again what a key ciphers that isn't kept.
    captureException(error);
    return;
  }
  Container.get(SecureStorageService).encrypt(key);
}

/**
 * Copies the remote environment into the encrypted store: the one that the last start was told, so that only the first one
 * waits for an answer. Nothing changes while the app runs. Once the document is deleted, it no longer counts.
 */
export async function configEnvs(): Promise<void> {
  const kept = openSecretStore('remote-environment', STORAGE_KEY);
  const keepNewest = async () => {
    const found = await Container.get(PasswordVaultService).getEnvironmentVariables();
    kept.set('variables', JSON.stringify(found ?? {}));
  };
  const known = kept.get('variables');
  const asked = keepNewest().catch(() => {});
  if (!known) await asked;
  const remote = known ?? kept.get('variables');
  if (remote) copyEnvironment(JSON.parse(remote));
}

function copyEnvironment(remote: DocumentData): void {
  const store = Container.get(SecureStorageService);
  const settings = Object.fromEntries(Object.entries(remote).filter(([, value]) => value !== null));
  const withdrawn = Object.keys(buildEnvironment).filter(key => !(key in settings));
  for (const key of withdrawn) store.remove(key);
  store.setObjectAsKeyValuePair(settings);
}
