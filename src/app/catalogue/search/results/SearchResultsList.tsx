import { memo, useEffect, useEffectEvent, useState } from 'react';
import { Placeholder } from '~/app/components/placeholder';
import { Container } from '~/app/core/container';
import type { RequestFailure } from '~/app/core/graphql';
import { PriceProvider } from '~/app/core/region';
import { useContainer } from '~/app/core/StateContainer';
import { SearchProvider, type Sort } from '~/app/core/search';
import { Localized } from '~/app/core/texts';
import type { FilterInput } from '../filters/filterModel';
import { OfferEmptyState } from './OfferEmptyState';
import { filterByOfferTerm } from './offerTerm';
import { ResultsGrid, type ResultsGridProps } from './ResultsGrid';
import { ResultsShimmer } from './ResultsShimmer';
import { type PaginationCount, type SearchInput, SearchPages, type SearchResult } from './SearchPages';
import { toSearchInput } from './toSearchInput';
import { useSponsoredRows } from './useSponsoredRows';

export interface SearchResultsListProps
  extends Omit<ResultsGridProps, 'pages' | 'products' | 'sponsored' | 'brands'> {
  programId?: number | string;
  zivoCode?: string;
  zoltAcceleratorId?: number | string | null;
  sort: Sort;
  filters: readonly FilterInput[];
  enableMarketplace: boolean;
  link?: string;
  /** Receives all products so far each time that a page has arrived. */
  onSuccess: (result: SearchResult) => void;
  onError?: (error: RequestFailure) => void;
  setPaginationCount: (count: PaginationCount) => void;
  /** Goes back from a term inside an offer to the whole offer. */
  zivoCleanTerm?: () => void;
  /** Offered when nothing was found. */
  onNewSearch?: () => void;
  newSearchText?: string;
}

type BrandFilter = SearchResult['filters'][number];

/** Searches, and lists what was found page by page. */
export const SearchResultsList = memo(function SearchResultsList(props: SearchResultsListProps) {
  const { term, categoryId, zivoResultTerm, zivoTitle, zivoCleanTerm, onNewSearch, newSearchText } = props;
  const [pages] = useState(() => new SearchPages());
  const [brandFilter, setBrandFilter] = useState<BrandFilter>();
  const region = useContainer(PriceProvider, state => state.branchIdBranchStockIdWhenUserOpenApp);
  const { result, loading, error, isLoadingMore, hasMoreFailed } = useContainer(pages, state => state);
  const sponsored = useSponsoredRows(Boolean(term), categoryId);
  const products = filterByOfferTerm(result?.products ?? [], zivoResultTerm);

  const take = useEffectEvent((found: SearchResult) => {
    const brands = found.filters?.find(({ label }) => label === 'Marca');
    if (brands && brands.id !== brandFilter?.id) setBrandFilter(brands);
    props.onSuccess(found);
  });
  const fail = useEffectEvent((failure: RequestFailure) => props.onError?.(failure));
  const count = useEffectEvent((state: PaginationCount) => props.setPaginationCount(state));

  const input = JSON.stringify(toSearchInput(props));
  useEffect(() => {
    const asked: SearchInput = JSON.parse(input);
    void pages.search(asked, {
      onSuccess: found => take(found),
      onError: failure => fail(failure),
      onCount: state => count(state),
      onNothing: answer =>
        Container.get(SearchProvider).notifyInvalidSuccessfulSearchResult(answer, asked.term),
    });
  }, [pages, input]);
  useEffect(() => {
    if (region) void pages.updateRegion();
  }, [pages, region]);
  useEffect(() => () => pages.stop(), [pages]);

  // The product that an offer is searched for may stand on a later page.
  const mayMatchLater = Boolean(zivoResultTerm && result?.pagination.hasNextPage && !hasMoreFailed);
  const isLookingOn = products.length === 0 && mayMatchLater;
  useEffect(() => {
    if (isLookingOn && !isLoadingMore) void pages.loadMore();
  }, [pages, isLookingOn, isLoadingMore]);

  if (!loading && !result) {
    const { Generic, NoConnection } = Placeholder.Type;
    return <Placeholder type={error?.kind === 'noConnection' ? NoConnection : Generic} onTap={pages.retry} />;
  }
  if (loading || isLookingOn || !sponsored) return <ResultsShimmer />;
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
      sponsored={sponsored}
      brands={brandFilter?.values ?? []}
    />
  );
});
