import { isOpenAt } from './data/openingHours';
import { distance } from './data/places';
import { stores } from './data/stores';
import { toPickUpStore } from './resolvers/stores';
import { run } from './testing/runOperation';

const paulista = { latitude: '-23.5614', longitude: '-46.6559' };
const first = { page: 0, window: 200 };

const list = async (filters: object, query?: string) =>
  (await run('list-store.query', { location: paulista, pagination: first, filters, query })).listStore;

it('lists the nearest stores first, page by page', async () => {
  const { stores: all, pagination } = await list({});
  const away = all.map(({ location }) =>
    distance(
      { latitude: Number(paulista.latitude), longitude: Number(paulista.longitude) },
      { latitude: Number(location?.latitude), longitude: Number(location?.longitude) },
    ),
  );
  expect(away).toEqual([...away].sort((one, other) => one - other));

  const pages = await Promise.all(
    [0, 1].map(page =>
      run('list-store.query', { location: paulista, pagination: { page, window: 20 }, filters: {} }),
    ),
  );
  expect(pages.flatMap(({ listStore }) => listStore.stores.map(({ id }) => id))).toEqual(
    all.slice(0, 40).map(({ id }) => id),
  );
  expect(pages[0]?.listStore.pagination.totalPages).toBe(Math.ceil(pagination.total / 20));
});

it('takes a filter with a time, with true and with nothing', async () => {
  const everywhere = await list({});
  const atNight = await list({ openNow: '3:03:00' });
  const atNoon = await list({ openNow: '3:12:00' });
  expect(atNight.pagination.total).toBeGreaterThan(0);
  expect(atNoon.pagination.total).toBeGreaterThan(atNight.pagination.total);
  expect(everywhere.pagination.total).toBeGreaterThan(atNoon.pagination.total);

  const now = await list({ openNow: null });
  expect(now.pagination.total).toBeLessThan(everywhere.pagination.total);

  const { stores: found } = await list({ parking: true, tabloid: true });
  expect(found.length).toBeGreaterThan(0);
  expect(found.every(({ hasParking, priceRange }) => hasParking && priceRange)).toBe(true);
});

it.each([
  ['campinas centro', 'Campinas'],
  ['20040-002', 'Rio de Janeiro'],
])('finds stores by "%s"', async (query, city) => {
  const { stores: found } = await list({}, query);
  expect(found[0]?.address?.city).toBe(city);
});

it('knows which stores are open after midnight', () => {
  const schedule = { saturdayStart: '18:00', saturdayEnd: '02:00' };
  const at = (weekday: number, hour: number) => isOpenAt({ weekday, minutes: hour * 60 }, schedule);
  expect([at(6, 17), at(6, 23), at(0, 1), at(0, 2)]).toEqual([false, true, true, false]);
});

it("tells the week's usual hours on a holiday, too", () => {
  jest.useFakeTimers({ now: new Date('2026-12-25T15:00:00Z') });
  const told = stores.map(store => toPickUpStore(store, []).schedule);
  jest.useRealTimers();
  expect(told).toEqual(stores.map(({ schedule }) => schedule ?? {}));
});

it('has many stores, and flyers of several pages', async () => {
  expect(stores.length).toBeGreaterThanOrEqual(150);
  const { getTabloid } = await run('get-tabloid.query', { priceRangeId: 1 });
  expect(atob(getTabloid.tabloid?.docTabloide ?? '')).toContain('/Count 4');
  expect((await run('get-tabloid.query', { priceRangeId: 4 })).getTabloid.tabloid).toBeNull();
});
