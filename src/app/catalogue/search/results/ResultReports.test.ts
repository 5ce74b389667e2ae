import { backend, startApp } from '~/testing';
import { loadResults, type SearchResult } from './loadResults';
import { ResultReports } from './ResultReports';
import { SearchResultsStore } from './SearchResultsStore';

interface Posted {
  event: string;
  searchId: string;
  items: { pid: number }[];
}

const posted = () => (backend.state.events.get('search') ?? []) as unknown as Posted[];
const load = async (term: string, page = 0) => (await loadResults({ term }, page)) as SearchResult;

test('the search service hears of each product once, and of searches without any', async () => {
  await startApp();
  const reports = new ResultReports(new SearchResultsStore({ term: 'comprimidos' }));
  const first = await load('comprimidos');
  await reports.handleResult(first, true);
  const second = await load('comprimidos', 1);
  const products = [...first.products, ...second.products];
  await reports.handleResult({ ...first, products, pagination: second.pagination }, true);
  await reports.handleResult(await load('gaze'), true);
  await reports.handleResult(await load('xyzxyz'), true);
  await new Promise(resolve => setTimeout(resolve, 50));

  expect(posted().map(({ event, searchId }) => [event, searchId])).toEqual([
    ['search', 'busca-comprimidos'],
    ['search', 'busca-comprimidos'],
    ['search', 'busca-gaze'],
    ['emptysearch', 'busca-xyzxyz'],
  ]);
  const skus = posted()
    .slice(0, 2)
    .flatMap(({ items }) => items.map(({ pid }) => pid));
  expect(skus).toEqual(products.map(({ sku }) => sku));
});
