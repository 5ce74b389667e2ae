import { Container } from '../container';
import { ACCOUNT_LOGIN_KEY, CryptoService, cacheKey, LocalDataSource, toCacheEntry } from '../storage';
import type { TokenData, User } from './types';

export const LOCAL_STORAGE_USER_DATA = 'sessionStore-userData';
export const LOCAL_STORAGE_TOKEN_DATA = 'sessionStore-tokenData';
export const LOCAL_STORAGE_EXPIRATION_TIMESTAMP = 'sessionStore-expirationTimestamp';
export const LOCAL_STORAGE_USER_DEFAULT_ADDRESS = 'sessionStore-userDefaultAddress';

const GATEWAY_TOKEN = 'sessionStore-sensidiaApiGatewayToken';
const ACCOUNT_LOGIN = cacheKey(ACCOUNT_LOGIN_KEY);
/** What the account package keeps of the customer's addresses and cards. */
const ACCOUNT_LISTS = [cacheKey('@account:addresses'), cacheKey('@account:cards')];

const store = Container.get(LocalDataSource);

type SecretKey = typeof LOCAL_STORAGE_TOKEN_DATA | typeof GATEWAY_TOKEN;

async function readSecret<T>(key: SecretKey): Promise<T | undefined> {
  const cipher = Container.get(CryptoService);
  const stored = await store.get<T | string>(key);
  try {
    return cipher.decryptTokenData<T>(stored) ?? undefined;
  } catch {
    // Ciphered with a key that is gone: as good as not there.
    return undefined;
  }
}

const writeSecret = (key: SecretKey, value: unknown) =>
  store.set(key, Container.get(CryptoService).encryptTokenData(value));

export const readTokenData = () => readSecret<TokenData>(LOCAL_STORAGE_TOKEN_DATA);
export const writeTokenData = (tokenData: TokenData) => writeSecret(LOCAL_STORAGE_TOKEN_DATA, tokenData);
export const readGatewayToken = () => readSecret<string>(GATEWAY_TOKEN);
export const writeGatewayToken = (token: string) => writeSecret(GATEWAY_TOKEN, token);

/** Tells the account package who is logged in. Its record holds the moment of expiry, not the duration. */
export function writeAccountLogin(tokenData: TokenData, user: User | undefined, expirationTime: number) {
  const login = { ...tokenData, user, expirationTime };
  return store.set(ACCOUNT_LOGIN, toCacheEntry(ACCOUNT_LOGIN_KEY, login));
}

export const removeAccountLogin = () => store.remove(ACCOUNT_LOGIN);

/** What a log-out takes from the device. */
export async function removeStoredSession(): Promise<void> {
  await store.removeKeys([
    LOCAL_STORAGE_USER_DATA,
    LOCAL_STORAGE_TOKEN_DATA,
    LOCAL_STORAGE_USER_DEFAULT_ADDRESS,
    ACCOUNT_LOGIN,
    ...ACCOUNT_LISTS,
  ]);
}
