import { memo, useEffect, useState } from 'react';
import { Placeholder } from '~/app/components/placeholder';
import { removeAccents } from '~/app/core/format';
import { useContainer } from '~/app/core/StateContainer';
import type { Sort } from '~/app/core/search';
import { Localized } from '~/app/core/texts';
import type { Product } from '../../Product';
import { useProductsZolt } from '../../showcase/useProductsZolt';
import type { FilterInput } from '../filters/filterModel';
import { ListingShimmer } from './ListingShimmer';
import type { SearchResult } from './loadResults';
import { OfferEmptyState } from './OfferEmptyState';
import { ResultsGrid, type ResultsGridProps } from './ResultsGrid';
import { toSearchInput } from './toSearchInput';
import { useListingSlots } from './useListingSlots';
import { type SearchReports, useSearchPages } from './useSearchPages';

const plain = (text: string) => removeAccents(text.toLowerCase());

/** The products whose name holds a term, whatever its case and accents; all of them without a term. */
function filterByOfferTerm(products: readonly Product[], term?: string): readonly Product[] {
  if (!term) return products;
  const wanted = plain(term);
  return products.filter(({ name }) => plain(name).includes(wanted));
}

export interface SearchResultsListProps
  extends Omit<
      ResultsGridProps,
      | 'pages'
      | 'products'
      | 'productsZolt'
      | 'sponsored'
      | 'banners'
      | 'campaignBanners'
      | 'brandSlots'
      | 'brands'
    >,
    SearchReports {
  campaignId?: number | string | null;
  programId?: number | string;
  zivoCode?: string;
  productIds?: readonly (number | string)[];
  zoltAcceleratorId?: number | string | null;
  /** Another number searches anew, also for the same. */
  searches: number;
  sort: Sort;
  filters: readonly FilterInput[];
  enableMarketplace: boolean;
  link?: string;
  /** Goes back from a term inside an offer to the whole offer. */
  zivoCleanTerm?: () => void;
  /** Offered when nothing was found. */
  onNewSearch?: () => void;
  newSearchText?: string;
}

type BrandFilter = SearchResult['filters'][number];

/** Searches, and lists what was found page by page. */
export const SearchResultsList = memo(function SearchResultsList(props: SearchResultsListProps) {
  const {
    term,
    categoryId,
    campaignId,
    zivoResultTerm,
    zivoTitle,
    zivoCleanTerm,
    onNewSearch,
    newSearchText,
  } = props;
  const [brandFilter, setBrandFilter] = useState<BrandFilter>();
  const takeResult = (found: SearchResult) => {
    const brands = found.filters?.find(({ label }) => label === 'Marca');
    if (brands && brands.id !== brandFilter?.id) setBrandFilter(brands);
    props.onSuccess(found);
  };
  const reports = { ...props, onSuccess: takeResult };
  const { pages, result, loading, failure } = useSearchPages(toSearchInput(props), reports, props.searches);
  const isLoadingMore = useContainer(pages, state => state.isLoadingMore);
  const hasMoreFailed = useContainer(pages, state => state.hasMoreFailed);
  const productsZolt = useProductsZolt((result?.products ?? []).map(({ sku }) => sku));
  const slots = useListingSlots({ term, categoryId, campaignId });
  const products = filterByOfferTerm(result?.products ?? [], zivoResultTerm);

  // The product that an offer is searched for may stand on a later page.
  const mayMatchLater = Boolean(zivoResultTerm && result?.pagination.hasNextPage && !hasMoreFailed);
  const isLookingOn = products.length === 0 && mayMatchLater;
  useEffect(() => {
    if (isLookingOn && !isLoadingMore) void pages.loadMore();
  }, [pages, isLookingOn, isLoadingMore]);

  if (!loading && !result) {
    const { Generic, NoConnection } = Placeholder.Type;
    return (
      <Placeholder type={failure?.kind === 'noConnection' ? NoConnection : Generic} onTap={pages.retry} />
    );
  }
  if (loading || isLookingOn || !slots) return <ListingShimmer {...props} slots={slots} />;
  if (products.length === 0 && zivoResultTerm) {
    return (
      <OfferEmptyState term={zivoResultTerm} zivoTitle={zivoTitle} onBackToOffer={() => zivoCleanTerm?.()} />
    );
  }
  if (products.length === 0) {
    return (
      <Placeholder
        type={Placeholder.Type.EmptySearch}
        onTap={onNewSearch}
        buttonText={newSearchText ?? Localized.strings.placeholder.emptySearch.button}
      />
    );
  }
  return (
    <ResultsGrid
      {...props}
      pages={pages}
      products={products}
      productsZolt={productsZolt}
      {...slots}
      brands={brandFilter?.values ?? []}
    />
  );
});
