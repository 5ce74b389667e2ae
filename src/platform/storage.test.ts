import { createMMKV } from 'react-native-mmkv';
import { recordError } from './crashReporting';
import { openStore } from './storage';

jest.mock('react-native-mmkv', () => ({ createMMKV: jest.fn() }));
jest.mock('./crashReporting');

test('a phone without room keeps what is new as long as the app runs, and nothing that is outdated', () => {
  const disk = new Map([['name', 'Marina']]);
  let isFull = true;
  jest.mocked(createMMKV).mockReturnValue({
    getString: (key: string) => disk.get(key),
    getAllKeys: () => [...disk.keys()],
    remove: (key: string) => disk.delete(key),
    set(key: string, value: string) {
      if (isFull) throw new Error(`Failed to set value for key "${key}"!`);
      disk.set(key, value);
    },
  } as never);
  const store = openStore('plain-storage');

  store.set('name', 'Otávio');
  store.set('city', 'Campinas');
  expect(store.get('name')).toBe('Otávio');
  expect(store.keys()).toEqual(['name', 'city']);
  expect([...disk]).toEqual([]);
  expect(recordError).toHaveBeenCalledTimes(1);

  isFull = false;
  store.set('name', 'Iara');
  store.remove('city');
  expect([...disk]).toEqual([['name', 'Iara']]);
  expect(store.keys()).toEqual(['name']);
  expect(store.get('city')).toBeUndefined();
});
