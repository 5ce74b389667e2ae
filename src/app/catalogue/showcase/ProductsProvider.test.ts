import { waitFor } from '@testing-library/react-native';
import { GlobalAddressProvider } from '~/app/core/address';
import { AnalyticsService } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { PriceProvider } from '~/app/core/region';
import { backend, startApp } from '~/testing';
import { ProductsProvider } from '.';
import { askForShowcases } from './showcaseQuestion';

const sent = () => jest.mocked(AnalyticsService.prototype.sendEvent).mock.calls;

beforeEach(async () => {
  jest.spyOn(AnalyticsService.prototype, 'sendEvent').mockClear();
  await startApp();
});
afterEach(() => jest.useRealTimers());

test('showcases load at the prices of the region, and only the first ones count as seen', async () => {
  const provider = Container.get(ProductsProvider);
  const pair = { branchId: 1, branchStockId: 10 };
  Container.get(PriceProvider).setState({ branchIdBranchStockIdWhenUserOpenApp: pair });
  const seen = () => sent().filter(([name]) => name === 'view_item_list');

  await provider.fetchShowCaseProducts(pair);
  const { showcases } = provider.state;
  expect(seen().map(([, params]) => (params as { item_list: string }).item_list)).toEqual(
    showcases.map(({ title }) => title),
  );
  await provider.fetchShowCaseProducts(pair);
  expect(seen()).toHaveLength(showcases.length);

  backend.misbehave({ operation: 'list-showcase', kind: 'error' });
  await provider.fetchShowCaseProducts(pair);
  expect(provider.state).toMatchObject({ loading: false, showcases: { length: showcases.length } });
});

test('prices of the region before are dropped when they come late', async () => {
  const provider = Container.get(ProductsProvider);
  backend.misbehave({ operation: 'list-showcase', kind: 'late', delay: 60 });
  const late = provider.fetchShowCaseProducts(null);
  await provider.fetchShowCaseProducts({ branchId: 1, branchStockId: 10 });
  const { showcases } = provider.state;
  await late;
  expect(provider.state).toMatchObject({ loading: false, showcases });
  expect(provider.state.showcases).toBe(showcases);
});

test('of a burst of taps only the first is told', async () => {
  const provider = Container.get(ProductsProvider);
  await provider.fetchShowCaseProducts(null);
  const product = provider.state.showcases[0]?.products[0];
  if (!product) throw new Error('There is no showcase');
  jest.useFakeTimers();
  const tap = () => provider.handleProductTap(product, 2, undefined, 'Mais vendidos');
  const taps = () => sent().filter(([name]) => name === 'select_content');
  for (const pause of [0, 100, 100, 100]) {
    jest.advanceTimersByTime(pause);
    tap();
  }
  expect(taps()).toHaveLength(1);
  jest.advanceTimersByTime(300);
  tap();
  expect(taps()).toHaveLength(2);
  expect(taps()[0]?.[1]).toMatchObject({ item_list: 'Mais vendidos', items: [{ index: 2, quantity: 1 }] });
});

test.each([
  ['the same place', undefined, [{ branchId: 1 }]],
  ['another place', '20040-002', [{ branchId: 1 }, { branchId: 2 }]],
])(
  'the next start asks for the last region at once, and shows its prices only in %s',
  async (_place, zipCode, branches) => {
    await Container.get(GlobalAddressProvider).setZipCode('01310-100');
    await Container.get(PriceProvider).getUserLocation();
    await startApp({ keepStorage: true });
    const asked = () =>
      backend.operations
        .filter(({ name }) => name === 'ListShowcase')
        .map(({ variables }) => variables.branchIdBranchStockIdWhenUserOpenApp);
    if (zipCode) await Container.get(GlobalAddressProvider).setZipCode(zipCode);
    const operation = 'branch-id-branch-stock-id-latitude-longitude';
    backend.misbehave({ operation, kind: 'late', delay: 300 });
    const search = Container.get(PriceProvider).getUserLocation();
    await askForShowcases();
    const provider = Container.get(ProductsProvider);

    await waitFor(() => expect(asked()).toMatchObject([{ branchId: 1 }]));
    expect(provider.state.showcases).toEqual([]);
    await search;
    await waitFor(() => expect(provider.state.showcases).not.toEqual([]));
    expect(asked()).toMatchObject(branches);
  },
);
