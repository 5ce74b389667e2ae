import { Utf8 } from '~/platform/ciphers';
import { TripleDES } from '~/platform/tripleDes';
import { Inject } from '../container';
import { ENCRYPTION_INITIALIZATION_VECTOR } from './initializationVector';
import { TokenCipher } from './TokenCipher';

/** Ciphers cards' codes, too. It stands apart from the index, since nobody pays on the first screen. */
export class CryptoService extends TokenCipher {
  private readonly initializationVector = Inject(ENCRYPTION_INITIALIZATION_VECTOR);

  /** Ciphers a card's security code for the back end, which derives the same key. */
  tripleDESEncryptor(text?: string | null, keyText?: string | null): string {
    if (!text || !keyText) return '';
    // A saved card's id is shorter than the cipher's key: zero bytes fill it up.
    const key = Utf8.parse(keyText.slice(0, 24).padEnd(24, '\0'));
    const iv = Utf8.parse(this.initializationVector);
    return TripleDES.encrypt(text, key, { iv }).toString();
  }
}
