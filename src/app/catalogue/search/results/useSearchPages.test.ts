import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Container } from '~/app/core/container';
import { PriceProvider } from '~/app/core/region';
import { backend, startApp } from '~/testing';
import type { SearchInput, SearchResult } from './loadResults';
import { type PaginationCount, useSearchPages } from './useSearchPages';

const byPrice = (ascending = true) => ({ term: 'comprimidos', sort: { id: 'price', ascending } });
const askedPages = () =>
  backend.operations
    .filter(({ name }) => name === 'Search')
    .map(({ variables }) => (variables as { searchInput: { pagination: { page: number } } }).searchInput)
    .map(({ pagination }) => pagination.page);

let results: SearchResult[];
let counts: PaginationCount[];
const onError = jest.fn();

async function search() {
  const reports = {
    onError,
    onSuccess: (result: SearchResult) => results.push(result),
    setPaginationCount: (count: PaginationCount) => counts.push(count),
  };
  const hook = await renderHook(({ input }: { input: SearchInput }) => useSearchPages(input, reports), {
    initialProps: { input: byPrice() },
  });
  await waitFor(() => expect(hook.result.current.loading).toBe(false));
  const loadMore = () => act(() => hook.result.current.pages.loadMore());
  return { ...hook, loadMore, state: () => hook.result.current.pages.state };
}

beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  await startApp();
  backend.operations.length = 0;
  results = [];
  counts = [];
  onError.mockClear();
});

test('pages add up in order, one at a time', async () => {
  const { result, loadMore } = await search();
  await Promise.all([loadMore(), result.current.pages.loadMore()]);
  expect(askedPages()).toEqual([0, 1]);
  const [first, both] = results;
  expect(new Set(both?.products.map(({ sku }) => sku)).size).toBe(40);
  expect(both?.pagination.page).toBe(1);
  expect(both?.filters).toBe(first?.filters);
  expect(counts.map(({ loading }) => loading)).toEqual([false, true, false]);
});

test('a page that failed is asked for again, and what is listed stays', async () => {
  const { result, loadMore, state } = await search();
  backend.misbehave({ operation: 'search', kind: 'error' });
  await loadMore();
  expect(state()).toMatchObject({ hasMoreFailed: true, products: { length: 20 } });
  // The failure's own place in the list moves its end.
  result.current.pages.handleEndReached();
  expect(askedPages()).toEqual([0, 1]);
  await loadMore();
  expect(askedPages()).toEqual([0, 1, 1]);
  expect(state().products).toHaveLength(40);
});

test('a page of an earlier search is dropped', async () => {
  const { result, rerender, state } = await search();
  backend.misbehave({ operation: 'search', kind: 'late', delay: 100 });
  const late = result.current.pages.loadMore();
  await rerender({ input: byPrice(false) });
  await act(() => late);
  await waitFor(() => expect(state().loading).toBe(false));
  const prices = state().products.map(({ price }) => price?.value ?? 0);
  expect(prices).toHaveLength(20);
  expect(prices).toEqual([...prices].sort((one, other) => other - one));
});

test('prices follow the customer’s region on all pages that are listed', async () => {
  const { loadMore, state } = await search();
  await loadMore();
  const cheapest = () => state().products[0]?.price?.value ?? 0;
  const before = cheapest();
  const branchIdBranchStockIdWhenUserOpenApp = { branchId: 4, branchStockId: 401 };
  await act(async () => Container.get(PriceProvider).setState({ branchIdBranchStockIdWhenUserOpenApp }));
  expect(state().products).toHaveLength(40);
  await waitFor(() => expect(cheapest()).toBeGreaterThan(before));
  expect(askedPages()).toEqual([0, 1, 0, 1]);
  expect(state()).toMatchObject({ products: { length: 40 }, last: { pagination: { page: 1 } } });
});

test('a first search that fails can be tried again', async () => {
  backend.misbehave({ operation: 'search', kind: 'error' });
  const { result } = await search();
  expect(onError).toHaveBeenCalledTimes(1);
  expect(result.current.failure).toBe(onError.mock.calls[0][0]);
  await act(async () => result.current.pages.retry());
  await waitFor(() => expect(results).toHaveLength(1));
});
