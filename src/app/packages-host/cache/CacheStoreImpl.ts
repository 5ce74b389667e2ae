import type { CacheStore } from '@zq-bc/ports';
import { Container } from '~/app/core/container';
import { type CacheEntry, cacheKey, fromCacheEntry, LocalDataSource, toCacheEntry } from '~/app/core/storage';

const isFresh = ({ expires }: CacheEntry) => expires === 0 || expires > Date.now();

/** The packages' small store of values that may expire. It lies in the app's plain store, under "cache:". */
export class CacheStoreImpl implements CacheStore {
  private readonly store = Container.get(LocalDataSource);

  generateCacheKey(key: string) {
    return cacheKey(key);
  }

  async set(key: string, value: unknown, { ttl = 0 }: { ttl?: number } = {}): Promise<void> {
    const expires = ttl === 0 ? 0 : Date.now() + ttl;
    await this.store.set(this.generateCacheKey(key), toCacheEntry(key, value, expires));
  }

  async get<Value>(key: string): Promise<Value | undefined> {
    const entry = await this.readFresh(key);
    console.log(`[CACHE] INTERNAL KEY: ${key}`);
    return entry && (fromCacheEntry(key, entry) as Value);
  }

  async isStale(key: string): Promise<boolean> {
    return (await this.readFresh(key)) === undefined;
  }

  remove(key: string): Promise<void> {
    return this.store.remove(this.generateCacheKey(key));
  }

  async clear(): Promise<void> {
    try {
      const keys = await this.store.getAllKeys();
      await this.store.removeKeys(keys.filter(key => key.startsWith('cache:')));
    } catch (error) {
      console.log('CacheStore.clear', error);
    }
  }

  /** An entry that has expired is removed before this ends, so that a value set afterwards stays. */
  private async readFresh(key: string): Promise<CacheEntry | undefined> {
    const [found] = (await this.store.getMultiple([this.generateCacheKey(key)])) ?? [];
    const entry: CacheEntry | undefined = found?.[1] ? JSON.parse(found[1]) : undefined;
    if (entry && isFresh(entry)) return entry;
    await this.remove(key);
    return undefined;
  }
}
