import { startPackages } from '@zq-bc/ports/testing';
import type { StoreFilterId, StoreListObserver } from '../contracts';
import business from '.';

beforeEach(() => jest.spyOn(console, 'log').mockImplementation());
afterEach(() => jest.useRealTimers());

const page = { page: 0, window: 20 };
const result = { stores: [{ id: '1' }], pagination: { page: 0, totalPages: 1 } };

function start() {
  const app = startPackages('Calmitov', business);
  app.ask.mockResolvedValue({ listStore: result });
  const controller = app.container.inject('StoreController');
  const observer = {
    OnSearch: jest.fn(),
    onSuccess: jest.fn(),
    onError: jest.fn(),
  } satisfies StoreListObserver;
  controller.subscribe(observer);
  return { ...app, controller, observer };
}

it.each([
  ['a short search', { search: 'abc' }, 0, { query: 'abc' }],
  ['a search', { search: 'abcd' }, 1, { query: 'abcd' }],
  ['no filters', { filters: [] }, 0, { filters: {} }],
  ['filters', { filters: ['openNow', 'parking'] as const }, 0, { filters: { openNow: null, parking: true } }],
])('asks for the stores with %s', async (_, filter, searches, variables) => {
  const { ask, controller, observer } = start();
  expect(await controller.getStores(-23.55, -46.63, filter, page)).toEqual(result);
  expect(ask.mock.calls).toEqual([
    [
      'StoreRepository.getStores',
      { location: { latitude: '-23.55', longitude: '-46.63' }, pagination: page, ...variables },
    ],
  ]);
  expect(observer.OnSearch).toHaveBeenCalledTimes(searches);
  expect(observer.onSuccess).toHaveBeenCalledWith(result.stores, result.pagination);
});

it('tells of a failure, and only of the last question', async () => {
  const { ask, controller, observer } = start();
  ask.mockRejectedValueOnce(new Error('lost'));
  const first = controller.getStores(0, 0, {}, page);
  await controller.getStores(0, 0, {}, page);
  expect(await first).toBeUndefined();
  expect(observer.onError).not.toHaveBeenCalled();

  ask.mockRejectedValueOnce(new Error('lost'));
  await controller.getStores(0, 0, {}, page);
  expect(observer.onError).toHaveBeenCalledWith('Error');
});

it('takes one filter out of the list, and leaves the given list alone', () => {
  const controller = startPackages('Calmitov', business).container.inject('FilterController');
  const onRemove = jest.fn();
  controller.subscribe({ onAdd: jest.fn(), onRemove, onReset: jest.fn() });
  const filters: StoreFilterId[] = ['parking', 'openNow', 'parking'];
  controller.remove(filters, 'parking');
  controller.remove(filters, 'whatsapp');
  expect(onRemove.mock.calls).toEqual([[['openNow', 'parking']], [filters]]);
  expect(filters).toHaveLength(3);
});

it.each([
  ['2025-06-14T08:00:00', '08:00', '14:00', true],
  ['2025-06-14T14:00:30', '08:00', '14:00', false],
  ['2025-06-14T23:59:30', '07:00', '00:00', true],
  ['2025-06-14T23:30:00', '18:00', '02:00', true],
  ['2025-06-15T01:30:00', '18:00', '02:00', true],
  ['2025-06-15T02:30:00', '18:00', '02:00', false],
  ['2025-06-14T12:00:00', '00:00', '00:00', true],
  ['2025-06-14T12:00:00', null, '14:00', false],
])(
  'at %s knows whether a store is open from %s to %s on Saturdays',
  (now, saturdayStart, saturdayEnd, isOpen) => {
    jest.useFakeTimers({ now: new Date(now) });
    const never = { mondayFridayStart: null, mondayFridayEnd: null, sundayStart: null, sundayEnd: null };
    const controller = startPackages('Calmitov', business).container.inject('DetailController');
    expect(controller.getOpenStatus(false, { ...never, saturdayStart, saturdayEnd })).toBe(isOpen);
    expect(controller.getOpenStatus(true, null)).toBe(true);
  },
);
