/*
 * Runs StoreListStore against the test backend with a mocked location, and checks its state and
 * the variables the backend recorded. The tests share one rhythm: start() creates a list and
 * locates, an action begins a search or a page, and settled() waits for loading to end before
 * anything is expected.
 */
import { Container } from '~/app/core/container';
import { LocationProvider } from '~/app/core/location';
import { backend, startApp } from '~/testing';
import { StoreListStore } from './StoreListStore';

const paulista = { latitude: '-23.561400', longitude: '-46.655900' };
/**
 * Variables of the list queries alone, in the order they were asked; an empty array makes flatMap
 * drop other operations.
 */
const asked = () =>
  backend.operations.flatMap(({ name, variables }) => (name.startsWith('ListStore') ? [variables] : []));

/**
 * With null the provider answers without a location and without permission, so locate() begins no
 * search. Otherwise the first search is still running when this returns, hence the settled() that
 * follows in most tests.
 */
async function start(location: typeof paulista | null = paulista) {
  await startApp();
  jest
    .spyOn(Container.get(LocationProvider), 'getLocation')
    .mockResolvedValue({ location: location ?? undefined, hasChosenToActivateLocation: Boolean(location) });
  const list = new StoreListStore();
  await list.locate(true);
  return list;
}

/**
 * Polls every 5 ms with setTimeout, which therefore has to stay real in a test that fakes the
 * clock.
 */
const until = async (isTrue: () => boolean) => {
  while (!isTrue()) await new Promise(resolve => setTimeout(resolve, 5));
};
const settled = (list: StoreListStore) => until(() => !list.state.loading);

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(console, 'log').mockImplementation();
});
afterEach(() => jest.useRealTimers());

it('adds page to page until the last one, all of the same moment', async () => {
  const list = await start();
  await settled(list);
  jest.useFakeTimers({
    now: new Date('2025-06-11T09:05:30'),
    doNotFake: ['setTimeout', 'queueMicrotask', 'nextTick'],
  });
  // This search is mapped at 09:05 on a Wednesday, day 3, which gives "3:09:05". The next one, at
  // 09:06, must get a time of its own.
  list.updateFilters(['openNow', 'parking']);
  await settled(list);
  jest.setSystemTime(new Date('2025-06-11T09:06:10'));
  list.updateFilters(['openNow']);
  await settled(list);
  // A minute passes before paging. Pages that mapped the filters anew would carry "3:09:07"
  // instead of the "3:09:06" of their first page.
  jest.setSystemTime(new Date('2025-06-11T09:07:10'));
  while (list.state.hasNextPage) {
    list.getNextPage();
    // Ignored, because the call before it has already set loading; otherwise a page would be asked
    // twice.
    list.getNextPage();
    await settled(list);
  }
  // The entry skipped is the search from start(), which had no filters.
  const [, first, ...pages] = asked().map(({ filters }) => filters);
  expect(first).toEqual({ openNow: '3:09:05', parking: true });
  expect(new Set(pages.map(filters => JSON.stringify(filters)))).toEqual(new Set(['{"openNow":"3:09:06"}']));
  const ids = list.state.stores.map(({ id }) => id);
  expect(ids.length).toBeGreaterThan(20);
  expect(new Set(ids).size).toBe(ids.length);
});

it('shows only what the last search found', async () => {
  const list = await start();
  await settled(list);
  backend.misbehave({ operation: 'list-store', kind: 'late', delay: 60 });
  list.getNextPage();
  list.handleSubmit('campinas');
  await settled(list);
  // Outlasts the delay of 60 ms, so that the late page would have shown up if the store still
  // accepted it.
  await new Promise(resolve => setTimeout(resolve, 100));
  expect(list.state.stores.every(({ address }) => address?.city === 'Campinas')).toBe(true);
  expect(list.state.stores.length).toBeGreaterThan(0);
});

it('keeps the list when its next page fails, and nothing of it when a new search fails', async () => {
  const list = await start();
  await settled(list);
  // One failure for the next page and one for the new search, so the retry at the end succeeds.
  backend.misbehave({ operation: 'list-store', kind: 'error', times: 2 });
  list.getNextPage();
  await settled(list);
  expect(list.state).toMatchObject({ hasFailed: true, hasNextPage: true, stores: { length: 20 } });
  list.handleSubmit('centro');
  await settled(list);
  expect(list.state).toMatchObject({ hasFailed: true, stores: [] });
  list.retry();
  await settled(list);
  expect(list.state.stores.length).toBeGreaterThan(0);
});

it('searches the area of the map, whatever was typed before', async () => {
  const list = await start();
  list.handleSubmit('campinas');
  await settled(list);
  list.refreshStores(-22.9068, -43.1729);
  await settled(list);
  expect(list.state.stores[0]?.address?.city).toBe('Rio de Janeiro');
});

it('searches by text also where nobody knows the place', async () => {
  const lost = await start(null);
  expect(lost.state).toMatchObject({ hasLocationPermission: false, stores: [] });
  expect(asked()).toHaveLength(0);
  // With a text, placeOf falls back to the capital, so there is a place to send along although the
  // customer's is unknown.
  lost.handleSubmit('20040-002');
  await settled(lost);
  expect(lost.state.stores[0]?.address?.city).toBe('Rio de Janeiro');
});
