export { CryptoService, ENCRYPTION_INITIALIZATION_VECTOR } from './CryptoService';
export { LocalDataSource } from './LocalDataSource';
export { SecureStorageService, STORAGE_KEY } from './SecureStorageService';
export type { StoredKey } from './storedKeys';
