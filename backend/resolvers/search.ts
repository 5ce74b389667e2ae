/*
 * Answers the full search and the suggestions shown while typing. Both first settle the region,
 * since prices depend on it, and then take their products from `findProducts`. The full search
 * goes on to apply the customer's filters, sort and cut a page, and it counts the facets beside
 * that. The suggestions skip the filters and take the first products and completed terms from the
 * sorted list.
 */
import { selectionOf } from '../data/campaigns.ts';
import { isOffered } from '../data/offers.ts';
import { type CatalogueProduct, categories, priceIn, products } from '../data/products.ts';
import { toPercentage, toPrice } from '../money.ts';
import type {
  QueryRichSearchArgs,
  QuerySearchArgs,
  RichSearch,
  SearchInput,
  SearchResult,
} from '../schema.generated.ts';
import { applySelection, countFacets, readSelection } from '../search/facets.ts';
import { matchTerm, normalize } from '../search/matchTerm.ts';
import { paginate } from '../search/paginate.ts';
import { listSorts, sortProducts } from '../search/sortProducts.ts';
import type { Context } from './Context.ts';
import { regionOf } from './regionOf.ts';
import { pictureOf, toProduct } from './toProduct.ts';

/** Terms that lead to a page of the app. */
const redirects: Record<string, string> = {
  'soma que abate': 'SQAListPage',
  'monte seu combo': 'SQAListPage',
  cesta: 'CartPage',
  // A page that this version of the app doesn't have.
  'cesta de natal': 'ChristmasPage',
};

/**
 * An id fits at any level of the product's path, so one test serves categories, subcategories,
 * groups and subgroups alike.
 */
const isIn = (id: string) => (product: CatalogueProduct) => product.path.some(node => String(node.id) === id);

/** Everything that the search is about, before the customer's filters. */
function findProducts({ term, link, ...input }: SearchInput): CatalogueProduct[] {
  const wanted: ((product: CatalogueProduct) => boolean)[] = [];
  const { categoryId, subCategoryId, groupId, subGroupId, productIds, programId, brandId, productBrandId } =
    input;
  // The last entry reads the category out of a link such as "busca?categoria=12", the form that
  // `richSearch` writes; change the two together. An id of "0" means that no choice was made at
  // that level.
  for (const id of [categoryId, subCategoryId, groupId, subGroupId, link?.match(/categoria=(\d+)/)?.[1]]) {
    if (id && id !== '0') wanted.push(isIn(id));
  }
  if (productIds?.length) wanted.push(({ sku }) => productIds.includes(String(sku)));
  if (programId) wanted.push(({ programme }) => String(programme?.id) === programId);
  if (input.isSignable) wanted.push(({ isSignable }) => isSignable);
  // Only an explicit `false` leaves the other sellers out; a missing value keeps them.
  if (input.enableMarketplace === false) wanted.push(({ sellerId }) => sellerId === '1');
  if (input.zivoCode) wanted.push(isOffered(input.zivoCode));
  for (const [kind, id] of Object.entries({
    campaign: input.campaignId,
    accelerator: input.zoltAcceleratorId,
    brand: brandId ?? productBrandId,
    grm: input.grmId,
  })) {
    if (id) wanted.push(selectionOf(kind, id));
  }
  // The conditions add up: a product has to pass all of them. Without a term or any condition the
  // whole catalogue comes back.
  return (term ? matchTerm(term) : products).filter(product => wanted.every(test => test(product)));
}

function search({ searchInput }: QuerySearchArgs, context: Context): SearchResult {
  const { term, filters, sort, branchIdBranchStockId } = searchInput;
  // Besides choosing the prices, this remembers the named region for the session, so it is more
  // than a lookup.
  const region = regionOf(branchIdBranchStockId, context);
  const found = findProducts(searchInput);
  const selection = readSelection(filters);
  // `found` must stay as it was before the customer's filters, because `countFacets` below needs
  // the full list together with the selection, while the page is cut from `chosen`.
  const chosen = sortProducts(applySelection(found, region, selection), sort, region);
  const { items, pagination } = paginate(chosen, searchInput.pagination);
  // The third node of each path, keyed by label so that a group appears once. The quick filter
  // offers at most three of them, and none when all results share one group, as it would narrow
  // nothing.
  const groups = new Map(found.map(({ path: [, , group] }) => [group.label, group.id]));

  return {
    products: items.map(product => toProduct(product, region, context)),
    pagination,
    filters: countFacets(found, region, selection),
    sorts: listSorts(sort),
    quickFilter: (groups.size > 1 ? [...groups] : []).slice(0, 3).map(([name, id]) => ({
      name,
      link: `https://app.${context.state.brand}.example/searchresults?categoryId=${id}`,
    })),
    customData: {
      searchId: term ? `busca-${normalize(term).replaceAll(' ', '-')}` : null,
      urlRedirectApp: term ? redirects[normalize(term)] : null,
    },
  };
}

/** The shortest beginnings of names and the categories that a term may be completed to. */
function completeTerm(term: string, found: CatalogueProduct[]): string[] {
  const wanted = normalize(term);
  const words = found.flatMap(({ substance, brand, name, path }) => [
    substance ?? '',
    brand,
    path[2].label,
    name.split(' ').slice(0, 2).join(' '),
  ]);
  // The term may stand anywhere in the word, not just at its start; both sides go through
  // `normalize` to be comparable.
  const fitting = words.filter(word => normalize(word).includes(wanted));
  // Lowering the case before the set merges "Vitamina C" and "vitamina c" into one entry. The set
  // keeps the order of `found`, so the eight that remain come from the products sorted first.
  return [...new Set(fitting.map(word => word.toLowerCase()))].slice(0, 8);
}

function richSearch(
  { term, branchIdBranchStockId, enableMarketplace }: QueryRichSearchArgs,
  context: Context,
): RichSearch {
  const region = regionOf(branchIdBranchStockId, context);
  const found = sortProducts(findProducts({ term, enableMarketplace }), null, region);
  const terms = completeTerm(term, found);
  const groups = categories.flatMap(category => category.children.flatMap(({ children }) => children));
  return {
    autoComplete: terms.map(query => {
      // The completed terms are in lower case, so the label has to be lowered as well. A term that
      // is no group's label gets no link and remains a plain search.
      const group = groups.find(({ label }) => label.toLowerCase() === query);
      return { query, link: group ? `busca?categoria=${group.id}` : null };
    }),
    autoCompleteSuggestions: terms,
    productSuggestion: found.slice(0, 5).map(product => {
      const cents = priceIn(product.cents, region);
      const listCents = priceIn(product.listCents, region);
      // The old price and the saving appear only when the region's price is below its list price;
      // equal prices give null for both.
      return {
        sku: product.sku,
        skuString: String(product.sku),
        title: product.name,
        image: pictureOf(product, context),
        marca: product.brand,
        price: toPrice(cents),
        oldPrice: cents < listCents ? toPrice(listCents) : null,
        savingPercentage: cents < listCents ? toPercentage(cents, listCents) : null,
        lmpm: product.bulk && {
          qty: product.bulk.qty,
          price: toPrice(priceIn(product.bulk.cents, region)),
          savingPercentage: toPercentage(product.bulk.cents, product.cents),
        },
      };
    }),
  };
}

export const searchQueries = { search, richSearch };
