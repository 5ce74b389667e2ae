import { Container } from '../container';
import { LocalDataSource } from './LocalDataSource';
import type { StoredKey } from './storedKeys';
import { TokenCipher } from './TokenCipher';

/** Reads what `writeCiphered` has kept, and what earlier versions left in the clear. */
export async function readCiphered<T>(key: StoredKey): Promise<T | undefined> {
  const stored = await Container.get(LocalDataSource).get<T | string>(key);
  try {
    return Container.get(TokenCipher).decryptTokenData<T>(stored) ?? undefined;
  } catch {
    // Ciphered with a key that is gone: as good as not there.
    return undefined;
  }
}

/** Keeps in the plain store what others must not read there. */
export async function writeCiphered(key: StoredKey, value: unknown): Promise<void> {
  await Container.get(LocalDataSource).set(key, Container.get(TokenCipher).encryptTokenData(value));
}
