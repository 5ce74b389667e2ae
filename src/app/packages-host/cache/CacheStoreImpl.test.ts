import { Container } from '~/app/core/container';
import { ENCRYPTION_INITIALIZATION_VECTOR, LocalDataSource } from '~/app/core/storage';
import { CacheStoreImpl } from './CacheStoreImpl';

const store = new LocalDataSource();
let cache: CacheStoreImpl;

beforeEach(async () => {
  jest.useFakeTimers({ now: 1_000_000 });
  jest.spyOn(console, 'log').mockImplementation();
  await store.removeKeys(await store.getAllKeys());
  Container.set(ENCRYPTION_INITIALIZATION_VECTOR, 'vector');
  cache = new CacheStoreImpl();
});

afterEach(() => jest.useRealTimers());

it('keeps a value until it expires', async () => {
  await cache.set('@benefit:list', null, { ttl: 60_000 });
  jest.setSystemTime(1_059_999);
  expect(await cache.get('@benefit:list')).toBeNull();
  expect(await cache.isStale('@benefit:list')).toBe(false);

  jest.setSystemTime(1_060_000);
  expect(await cache.isStale('@benefit:list')).toBe(true);
  expect(await cache.get('@benefit:list')).toBeUndefined();
  expect(await store.getAllKeys()).toEqual([]);
});

it('clears its own values only', async () => {
  await store.set('last-app-version', '4.20.0');
  await cache.set('@delivery:address', { city: 'Recife' });
  await cache.clear();
  expect(await store.getAllKeys()).toEqual(['last-app-version']);
});

it('stores the account login ciphered and reads one that was stored in the clear', async () => {
  const login = { token: 'secret-token', user: { id: 1 } };
  await cache.set('@account:auth', login);
  const [[, text] = []] = (await store.getMultiple(['cache:@account:auth'])) ?? [];
  expect(text).not.toContain('secret-token');
  expect(await cache.get('@account:auth')).toEqual(login);

  await store.set('cache:@account:auth', { value: login, expires: 0 });
  expect(await cache.get('@account:auth')).toEqual(login);

  await store.set('cache:@account:auth', { value: 'ciphered elsewhere', expires: 0 });
  expect(await cache.get('@account:auth')).toBeUndefined();
});
