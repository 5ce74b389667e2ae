import type { CacheStore } from '@zq-bc/ports';

/** What somebody has put into the cache counts before the back end is asked. */
export const cacheFirst = async <Value>(
  cache: CacheStore,
  key: string,
  ask: () => Promise<Value>,
): Promise<Value> => (await cache.get<Value>(key)) ?? ask();
