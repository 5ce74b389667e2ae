import { removeCustomersFiles } from '~/platform/files';
import { Container } from '../container';
import {
  ACCOUNT_LOGIN_KEY,
  type CacheEntry,
  cacheKey,
  fromCacheEntry,
  isCustomersKey,
  LocalDataSource,
  readCiphered,
  toCacheEntry,
  writeCiphered,
} from '../storage';
import type { TokenData, User } from './types';

export const LOCAL_STORAGE_USER_DATA = 'sessionStore-userData';
export const LOCAL_STORAGE_TOKEN_DATA = 'sessionStore-tokenData';
export const LOCAL_STORAGE_EXPIRATION_TIMESTAMP = 'sessionStore-expirationTimestamp';
export const LOCAL_STORAGE_USER_DEFAULT_ADDRESS = 'sessionStore-userDefaultAddress';

const GATEWAY_TOKEN = 'sessionStore-sensidiaApiGatewayToken';
const ACCOUNT_LOGIN = cacheKey(ACCOUNT_LOGIN_KEY);

const store = Container.get(LocalDataSource);

export const readUser = () => readCiphered<User>(LOCAL_STORAGE_USER_DATA);
export const writeUser = (user: User) => writeCiphered(LOCAL_STORAGE_USER_DATA, user);
export const readTokenData = () => readCiphered<TokenData>(LOCAL_STORAGE_TOKEN_DATA);
export const writeTokenData = (tokenData: TokenData) => writeCiphered(LOCAL_STORAGE_TOKEN_DATA, tokenData);
export const readGatewayToken = () => readCiphered<string>(GATEWAY_TOKEN);
export const writeGatewayToken = (token: string) => writeCiphered(GATEWAY_TOKEN, token);

export interface StoredSession {
  user?: User;
  tokenData?: TokenData;
}

/** Who was logged in when the app last ran. */
export async function readLastSession(): Promise<StoredSession> {
  const [user, tokenData] = await Promise.all([readUser(), readTokenData()]);
  return { user, tokenData };
}

/** Tells the account package who is logged in. Its record holds the moment of expiry, not the duration. */
export function writeAccountLogin(tokenData: TokenData, user: User | undefined, expirationTime: number) {
  const login = { ...tokenData, user, expirationTime };
  return store.set(ACCOUNT_LOGIN, toCacheEntry(ACCOUNT_LOGIN_KEY, login));
}

export const removeAccountLogin = () => store.remove(ACCOUNT_LOGIN);

async function hasAccountLoginOf(user: User): Promise<boolean> {
  const entry = await store.get<CacheEntry>(ACCOUNT_LOGIN);
  const login = entry && (fromCacheEntry(ACCOUNT_LOGIN_KEY, entry) as { user?: User } | undefined);
  return String(login?.user?.id) === String(user.id);
}

/** Takes from the phone what is the customer's. The account package may have written the next one's login already. */
export async function removeCustomerData(next?: User): Promise<void> {
  const isNextIn = next !== undefined && (await hasAccountLoginOf(next));
  const keys = await store.getAllKeys();
  await store.removeKeys(keys.filter(key => isCustomersKey(key) && !(isNextIn && key === ACCOUNT_LOGIN)));
  removeCustomersFiles();
}
