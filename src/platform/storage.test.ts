import { createMMKV } from 'react-native-mmkv';
import { recordError } from './crashReporting';
import { openStore } from './storage';

jest.mock('react-native-mmkv', () => ({ createMMKV: jest.fn() }));
jest.mock('./crashReporting');

/** What the phone has room for, in characters. */
let room = 0;

function openOnDisk(disk: Map<string, string>) {
  jest.mocked(createMMKV).mockReturnValue({
    getString: (key: string) => disk.get(key),
    getAllKeys: () => [...disk.keys()],
    remove: (key: string) => disk.delete(key),
    // The new value is written before the old one goes.
    set(key: string, value: string) {
      if ([...disk.values(), value].join('').length > room)
        throw new Error(`Failed to set value for key "${key}"!`);
      disk.set(key, value);
    },
  } as never);
  return openStore('plain-storage');
}

test('a phone without room keeps what is new as long as the app runs, and nothing that is outdated', () => {
  const disk = new Map([['name', 'Marina']]);
  room = 6;
  const store = openOnDisk(disk);

  store.set('name', 'Benedita');
  store.set('city', 'Campinas');
  expect(store.get('name')).toBe('Benedita');
  expect(store.keys()).toEqual(['name', 'city']);
  expect([...disk]).toEqual([]);
  expect(recordError).toHaveBeenCalledTimes(1);

  room = 100;
  store.set('name', 'Iara');
  store.remove('city');
  expect([...disk]).toEqual([['name', 'Iara']]);
  expect(store.keys()).toEqual(['name']);
  expect(store.get('city')).toBeUndefined();
});

test('a customer stays logged in on a full phone, however often the login is renewed', () => {
  const disk = new Map([
    ['token', 'first'],
    ['zip', '01310'],
  ]);
  room = 10;
  const store = openOnDisk(disk);

  store.set('zip', '01310');
  store.set('token', 'again');
  expect([...disk]).toEqual([
    ['zip', '01310'],
    ['token', 'again'],
  ]);
});
