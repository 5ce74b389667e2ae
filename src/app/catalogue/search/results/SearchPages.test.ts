import { waitFor } from '@testing-library/react-native';
import { Container } from '~/app/core/container';
import { PriceProvider } from '~/app/core/region';
import { backend, startApp } from '~/testing';
import { type PaginationCount, SearchPages, type SearchResult } from './SearchPages';

const input = (ascending = true) => ({ term: 'comprimidos', sort: { id: 'price', ascending } });
const askedPages = () =>
  backend.operations
    .filter(({ name }) => name === 'Search')
    .map(({ variables }) => (variables as { searchInput: { pagination: { page: number } } }).searchInput)
    .map(({ pagination }) => pagination.page);

let pages: SearchPages;
let results: SearchResult[];
let counts: PaginationCount[];
const onError = jest.fn();
const search = (...sort: Parameters<typeof input>) =>
  pages.search(input(...sort), {
    onSuccess: result => results.push(result),
    onCount: count => counts.push(count),
    onError,
    onNothing: jest.fn(),
  });

beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  await startApp();
  backend.operations.length = 0;
  pages = new SearchPages();
  results = [];
  counts = [];
  onError.mockClear();
});

test('pages add up in order, one at a time', async () => {
  await search();
  await Promise.all([pages.loadMore(), pages.loadMore()]);
  expect(askedPages()).toEqual([0, 1]);
  const [first, both] = results;
  expect(both?.products).toHaveLength(40);
  expect(new Set(both?.products.map(({ sku }) => sku)).size).toBe(40);
  expect(both?.pagination.page).toBe(1);
  expect(both?.filters).toBe(first?.filters);
  expect(counts.map(({ loading }) => loading)).toEqual([false, true, false]);
});

test('a page that failed is asked for again, and what is listed stays', async () => {
  await search();
  backend.misbehave({ operation: 'search', kind: 'http', status: 503, times: 5 });
  await pages.loadMore();
  expect(pages.state).toMatchObject({ hasMoreFailed: true, isLoadingMore: false });
  expect(pages.state.result?.products).toHaveLength(20);
  backend.reset();
  await pages.loadMore();
  expect(askedPages()).toEqual([1]);
  expect(pages.state.result?.products).toHaveLength(40);
});

test('a page of an earlier search is dropped', async () => {
  await search(true);
  backend.misbehave({ operation: 'search', kind: 'late', delay: 100 });
  const late = pages.loadMore();
  await search(false);
  await late;
  const prices = pages.state.result?.products.map(({ price }) => price.value) ?? [];
  expect(prices).toHaveLength(20);
  expect(prices).toEqual(prices.toSorted((one, other) => other - one));
});

test('prices follow the customer’s region as long as one page is listed', async () => {
  const moveTo = (branchId: number) => {
    const branchIdBranchStockIdWhenUserOpenApp = { branchId, branchStockId: branchId };
    Container.get(PriceProvider).setState({ branchIdBranchStockIdWhenUserOpenApp });
    return pages.updateRegion();
  };
  await search();
  await moveTo(1);
  expect(askedPages()).toEqual([0, 0]);
  await pages.loadMore();
  await moveTo(2);
  expect(askedPages()).toEqual([0, 0, 1]);
  expect(pages.state.result?.products).toHaveLength(40);
});

test('a first search that fails can be tried again', async () => {
  backend.misbehave({ operation: 'search', kind: 'error' });
  await search();
  expect(onError).toHaveBeenCalledTimes(1);
  expect(pages.state).toMatchObject({ loading: false, result: undefined });
  expect(counts).toEqual([]);
  pages.retry();
  await waitFor(() => expect(results).toHaveLength(1));
});
