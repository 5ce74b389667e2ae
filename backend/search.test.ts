/*
 * Runs the search query through `run` and checks its answers mostly against one another, so the
 * tests hold no product lists or counts of their own. `search` turns a missing result into an
 * error, which lets the tests read fields directly.
 */
import type { SearchInput } from '../src/app/data/graphql/operations.generated';
import { run } from './testing/runOperation';

async function search(searchInput: SearchInput) {
  const result = (await run('search.query', { searchInput })).search;
  if (!result) throw new Error('No result');
  return result;
}
/**
 * Must be wide enough for every term used here: the paging test compares this single page with all
 * the small ones joined.
 */
const all = { page: 0, window: 1000 };

it.each([
  ['ácido', 'ACIDO'],
  ['fralda descartavel', 'descartável  fralda'],
  ['dip', 'Díp'],
])('finds the same for "%s" and "%s"', async (one, other) => {
  const skus = async (term: string) =>
    (await search({ term, pagination: all })).products.map(({ sku }) => sku);
  const found = await skus(one);
  expect(found.length).toBeGreaterThan(0);
  // Both lists are sorted because only the set of products has to agree, not its order.
  expect((await skus(other)).sort()).toEqual(found.sort());
});

it('pages without gaps or repetitions', async () => {
  const { products, pagination } = await search({ term: 'comprimidos', pagination: all });
  const skus: number[] = [];
  // Pages count from 0 and the server's own flag ends the loop; 45 matches would take pages 0, 1
  // and 2.
  for (let page = 0, hasNextPage = true; hasNextPage; page += 1) {
    const result = await search({ term: 'comprimidos', pagination: { page, window: 20 } });
    skus.push(...result.products.map(({ sku }) => sku));
    hasNextPage = result.pagination.hasNextPage;
  }
  expect(skus).toEqual(products.map(({ sku }) => sku));
  expect(skus).toHaveLength(pagination.total);
});

it('counts in each facet what choosing a value finds', async () => {
  const term = 'shampoo';
  type Groups = Awaited<ReturnType<typeof search>>['filters'];
  /** Chooses the first values of some groups. */
  const choose = (groups: Groups, count: number) =>
    search({
      term,
      pagination: all,
      filters: groups.map(({ id, values }) => ({
        id,
        values: values.slice(0, count).map(value => ({ ...value, applied: true })),
      })),
    });
  const { filters } = await search({ term, pagination: all });
  for (const group of filters) {
    expect((await choose([group], 1)).pagination.total).toBe(group.values[0]?.count);
  }

  // Two brands find either one's products; a brand and a price step find what is both.
  const brands = filters.filter(({ label }) => label === 'Marca');
  // The sum on the right holds because a product has one brand, so no product is counted twice.
  const either = await choose(brands, 2);
  const [one, other] = brands[0]?.values ?? [];
  expect(either.pagination.total).toBe((one?.count ?? 0) + (other?.count ?? 0));
  // These price counts are taken with the first brand applied, so they already describe the
  // combination chosen next.
  const narrowed = (await choose(brands, 1)).filters.filter(({ label }) => label === 'Preço');
  const both = await choose([...brands, ...narrowed], 1);
  expect(both.pagination.total).toBe(narrowed[0]?.values[0]?.count);
});

it('sorts by price both ways', async () => {
  const prices = async (ascending: boolean) =>
    (await search({ term: 'vitamina', sort: { id: 'price', ascending }, pagination: all })).products.map(
      ({ price }) => price?.value ?? 0,
    );
  const rising = await prices(true);
  expect(rising).toEqual([...rising].sort((one, other) => one - other));
  // Equal prices can't upset this, as prices are compared and not products.
  expect(await prices(false)).toEqual([...rising].reverse());
});
