import { Container } from '../container';
import { TokenCipher } from './TokenCipher';

/** A value as the feature packages' cache store keeps it. */
export interface CacheEntry {
  value: unknown;
  /** Milliseconds since the epoch; 0 for a value that never expires. */
  expires: number;
}

/** The account package's login. The session store writes and removes it too. */
export const ACCOUNT_LOGIN_KEY = '@account:auth';

export const cacheKey = <Key extends string>(key: Key) => `cache:${key}` as const;

/** The account package's login holds tokens, so its value is stored ciphered, like the session's own. */
export function toCacheEntry(key: string, value: unknown, expires = 0): CacheEntry {
  const isSecret = key === ACCOUNT_LOGIN_KEY && value !== null;
  return {
    value: isSecret ? Container.get(TokenCipher).encryptTokenData(value) : value,
    expires,
  };
}

/** The plain value, or nothing for a login that can't be deciphered. Earlier versions stored it in the clear. */
export function fromCacheEntry(key: string, { value }: CacheEntry): unknown {
  if (key !== ACCOUNT_LOGIN_KEY) return value;
  try {
    return Container.get(TokenCipher).decryptTokenData(value);
  } catch {
    return undefined;
  }
}
