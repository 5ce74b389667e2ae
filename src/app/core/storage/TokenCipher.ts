import { getRandomBytes } from 'expo-crypto';
import { buildEnvironment } from '~/platform/buildEnvironment';
import { AES, Utf8, WordArray } from '~/platform/ciphers';
import { Container } from '../container';
import { EnvironmentService } from '../environment/EnvironmentService';

interface Secrets {
  key: string;
  /** Follows the clear text. */
  salt: string;
}

const environment = Container.get(EnvironmentService);
const current: Secrets = {
  key: environment.getString('CRYPTO_KEY'),
  salt: environment.getString('CRYPTO_SALT'),
};
/** Before the remote environment first arrives, the app ciphers with what it was built with. */
const built: Secrets = { key: buildEnvironment.CRYPTO_KEY, salt: buildEnvironment.CRYPTO_SALT };

function decipher(text: string, { key, salt }: Secrets): unknown {
  const clear = AES.decrypt(text, key).toString(Utf8);
  return JSON.parse(clear.slice(0, clear.length - salt.length));
}

/** Ciphers what the phone keeps of a session. */
export class TokenCipher {
  /** Base64 in the passphrase format of `openssl enc -aes-256-cbc -md md5`. */
  encryptTokenData(tokenData: unknown): string {
    const salt = WordArray.create(getRandomBytes(8));
    return AES.encrypt(JSON.stringify(tokenData) + current.salt, current.key, { salt }).toString();
  }

  /** A record stored in the clear by an earlier version comes back as it is. */
  decryptTokenData<T>(stored: T | string | null | undefined): T | null | undefined {
    if (typeof stored !== 'string') return stored;
    try {
      return decipher(stored, current) as T;
    } catch {
      return decipher(stored, built) as T;
    }
  }
}
