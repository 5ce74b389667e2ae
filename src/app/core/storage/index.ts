export { ACCOUNT_LOGIN_KEY, type CacheEntry, cacheKey, fromCacheEntry, toCacheEntry } from './cacheEntry';
export { readCiphered, writeCiphered } from './ciphered';
export { ENCRYPTION_INITIALIZATION_VECTOR } from './initializationVector';
export { LocalDataSource } from './LocalDataSource';
export { SecureStorageService, STORAGE_KEY } from './SecureStorageService';
export { isCustomersKey, type StoredKey } from './storedKeys';
export { TokenCipher } from './TokenCipher';
