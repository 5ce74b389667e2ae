import { openSecretStore } from '~/platform/secretStore';

/** The keychain's name for the key that the store is ciphered with. */
export const STORAGE_KEY = 'main-storage-key';

type StoredValue = string | boolean | number;

/** The encrypted store. It answers at once, so that every environment value can be read from it. */
export class SecureStorageService {
  private readonly store = openSecretStore('calmiquor-main-storage', STORAGE_KEY);

  encrypt(key: string): void {
    this.store.encrypt(key);
  }

  decrypt(): void {
    this.store.decrypt();
  }

  setKeyValuePair(key: string, value: StoredValue): void {
    this.store.set(key, String(value));
  }

  setObjectAsKeyValuePair(record: Record<string, unknown>): void {
    for (const [key, value] of Object.entries(record)) {
      if (typeof value === 'object') this.setObject(key, value);
      else this.setKeyValuePair(key, value as StoredValue);
    }
  }

  setObject(key: string, value: unknown): void {
    this.store.set(key, JSON.stringify(value));
  }

  getString(key: string): string | undefined {
    return this.store.get(key);
  }

  getBoolean(key: string): boolean | undefined {
    const text = this.store.get(key);
    return text === 'true' || text === 'false' ? text === 'true' : undefined;
  }

  getNumber(key: string): number | undefined {
    const text = this.store.get(key);
    return text && Number.isFinite(Number(text)) ? Number(text) : undefined;
  }

  getObject<T>(key: string): T | undefined {
    const text = this.store.get(key);
    return text ? JSON.parse(text) : undefined;
  }

  getAllKeys(): string[] {
    return this.store.keys();
  }

  getAllKeysAsObject(): Record<string, string> {
    return Object.fromEntries(this.getAllKeys().map(key => [key, this.getString(key) ?? '']));
  }

  remove(key: string): void {
    this.store.remove(key);
  }
}
