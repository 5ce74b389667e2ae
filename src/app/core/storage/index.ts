export { CryptoService, ENCRYPTION_INITIALIZATION_VECTOR } from './CryptoService';
export { ACCOUNT_LOGIN_KEY, type CacheEntry, cacheKey, fromCacheEntry, toCacheEntry } from './cacheEntry';
export { readCiphered, writeCiphered } from './ciphered';
export { LocalDataSource } from './LocalDataSource';
export { SecureStorageService, STORAGE_KEY } from './SecureStorageService';
export { isCustomersKey, type StoredKey } from './storedKeys';
