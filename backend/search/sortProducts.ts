import { starCounts } from '../data/opinions.ts';
import { type CatalogueProduct, stockIn } from '../data/products.ts';
import type { Region } from '../data/regions.ts';
import type { Sort, SortInput } from '../schema.generated.ts';

const sorts: { id: string; label: string; rank?: (product: CatalogueProduct) => number }[] = [
  { id: 'relevance', label: 'Relevância' },
  { id: 'price', label: 'Preço', rank: ({ cents }) => -cents },
  { id: 'sales', label: 'Mais vendidos', rank: ({ sales }) => sales },
  { id: 'rating', label: 'Mais bem avaliados', rank: ({ sku }) => starCounts(sku).average },
  { id: 'discount', label: 'Maior desconto', rank: ({ cents, listCents }) => 1 - cents / listCents },
];

/** Without a sort that counts, products stay in their order, but those out of stock go last. */
export function sortProducts(
  products: CatalogueProduct[],
  sort: SortInput | null | undefined,
  region: Region,
) {
  const rank = sorts.find(({ id }) => id === sort?.id)?.rank;
  if (!rank) {
    const outOfStock = (product: CatalogueProduct) => Number(stockIn(product, region) === 0);
    return [...products].sort((one, other) => outOfStock(one) - outOfStock(other));
  }
  // Only prices are of use in both directions.
  const direction = sort?.id === 'price' && !sort.ascending ? -1 : 1;
  return [...products].sort((one, other) => (rank(other) - rank(one)) * direction);
}

export const listSorts = (sort: SortInput | null | undefined): Sort[] =>
  sorts.map(({ id, label }) => ({
    id,
    label,
    ascending: id === sort?.id ? (sort.ascending ?? false) : false,
    applied: id === (sort?.id || 'relevance'),
  }));
