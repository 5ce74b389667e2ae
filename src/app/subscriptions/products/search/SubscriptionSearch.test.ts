/*
 * Checks when SubscriptionSearch asks the backend and which answers it keeps. The tests run on
 * real timers, so each waits a little longer than the typing pause of 1000 ms before it looks at
 * the requests. The app has to be started first, because the search takes its provider from the
 * Container when it is created.
 */
import { Container } from '~/app/core/container';
import { backend, startApp } from '~/testing';
import { SubscriptionSearch } from './SubscriptionSearch';

/**
 * Gives each product search as its term and page, for example ['dip', 0]; requests for suggestions
 * are left out.
 */
const searches = () =>
  backend.operations
    .filter(({ name }) => name === 'Search')
    .map(({ variables }) => variables?.searchInput as { term: string; pagination: { page: number } })
    .map(({ term, pagination }) => [term, pagination.page]);
const wait = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds));
/**
 * Returns at once when nothing is loading, which is also so during the typing pause. The pause
 * must therefore be waited out first.
 */
const settled = async (search: SubscriptionSearch) => {
  while (search.state.loading || search.state.loadingMore) await wait(20);
};

afterEach(() => Container.clear());

test('one search follows the last letter, and late answers to earlier texts are dropped', async () => {
  await startApp();
  const search = new SubscriptionSearch();
  for (const text of ['d', 'di', 'dip']) search.change(text);
  backend.misbehave({ operation: 'search', kind: 'late', delay: 1500 });
  await wait(1050);
  search.change('vitamina');
  await wait(1050);
  await settled(search);
  const { products } = search.state;
  // The search for "dip" leaves after about 1000 ms and its answer is held for 1500 ms, so it
  // comes at about 2500. This wait lasts beyond that moment.
  await wait(600);
  expect(searches()).toEqual([
    ['dip', 0],
    ['vitamina', 0],
  ]);
  // Compares the array itself, so even an equal list set by the late answer would fail.
  expect(search.state.products).toBe(products);
  expect(products.length).toBeGreaterThan(0);
});

test('each further page is asked for once, also of a short text', async () => {
  await startApp();
  const search = new SubscriptionSearch();
  search.change('a');
  await wait(1050);
  await settled(search);
  search.loadMore();
  // The first call has already set loadingMore, so this one asks for nothing.
  search.loadMore();
  await settled(search);
  expect(searches()).toEqual([
    ['a', 0],
    ['a', 1],
  ]);
  expect(search.state.products).toHaveLength(50);
});

test('nothing is asked once the page has closed', async () => {
  await startApp();
  const search = new SubscriptionSearch();
  search.change('gel');
  search.stop();
  await wait(1100);
  expect(searches()).toEqual([]);
});
