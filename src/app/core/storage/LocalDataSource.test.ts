import { recordError } from '~/platform/crashReporting';
import { openStore } from '~/platform/storage';
import { LocalDataSource } from './LocalDataSource';

jest.mock('~/platform/crashReporting');

const storage = new LocalDataSource();

test('values come back as they were, in every instance', async () => {
  await expect(storage.set('cache:cart', { items: [1, null] })).resolves.toEqual({ items: [1, null] });
  await storage.set('last-app-version', null);
  const other = new LocalDataSource();
  expect(await other.get('cache:cart')).toEqual({ items: [1, null] });
  expect(await other.getMultiple(['last-app-version', 'execution-counter'])).toEqual([
    ['last-app-version', 'null'],
    ['execution-counter', null],
  ]);
  await other.removeKeys(['cache:cart']);
  expect(await storage.getAllKeys()).toEqual(['last-app-version']);
});

test('an absent value is refused and changes nothing', async () => {
  await storage.set('execution-counter', 3);
  await expect(storage.set('execution-counter', undefined)).rejects.toThrow('undefined key or value');
  expect(await storage.get('execution-counter')).toBe(3);
});

test('a broken value reads as none and is reported once', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  openStore('plain-storage').set('cache:broken', '{');
  expect(await storage.get('cache:broken')).toBeNull();
  expect(recordError).toHaveBeenCalledTimes(1);
});
