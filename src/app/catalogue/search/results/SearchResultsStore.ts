import { ANALYTICS_STRINGS } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { isOn } from '~/app/core/remote-config';
import { StateContainer } from '~/app/core/StateContainer';
import {
  LinxImpulseService,
  type QuickFilterEntry,
  relevance,
  SearchProvider,
  type SearchSort,
  type Sort,
} from '~/app/core/search';
import { resultsEvents } from '../../list-analytics';
import { getFiltersByProps } from '../../refinements';
import type { Filter, FilterInput } from '../filters/filterModel';
import type { FilterAnswer } from '../filters/SortFilterSelectorPage';
import type { SearchResult } from './loadResults';
import type { SearchResultsParams } from './SearchResultsParams';
import { toSearchScope } from './toSearchInput';
import type { PaginationCount } from './useSearchPages';

interface ResultsState extends Pick<SearchResultsParams, 'term' | 'categoryId' | 'campaignId'> {
  /** How often the customer has searched; the same term again is another search. */
  searches: number;
  /** Everything that the first search sends is known. */
  isReady: boolean;
  /** A chosen suggestion's link. */
  link?: string;
  /** What is typed in the search bar. */
  searchTerm: string;
  isOverlayShown: boolean;
  /** Each new one draws the search bar anew, with the term of the results. */
  barVersion: number;
  isBarFocused: boolean;
  /** The term searched inside an offer. */
  zivoResultTerm: string;
  sort: Sort;
  sortApplied: boolean;
  filters: readonly FilterInput[];
  /** All filter groups of the result, with what is chosen in them. */
  availableFilters: readonly Filter[];
  filterTotalQty: number;
  isFilterShown: boolean;
  paginationCount?: PaginationCount;
  deviceId: string;
  enableMarketplace: boolean;
}

const BRAND_FILTER = 'Marca';
const byRelevance: Sort = { id: 'relevance', label: '', ascending: true, applied: true };
const unfiltered = {
  filters: [],
  availableFilters: [],
  filterTotalQty: 0,
  isFilterShown: false,
  sort: byRelevance,
};

/** A link's text; where it isn't encoded well, as it stands. */
function decode(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

/** What one results page searches for, and how its customer narrows and sorts it. */
export class SearchResultsStore extends StateContainer<ResultsState> {
  private readonly search = Container.get(SearchProvider);
  /** What this page shows in the settings that all results pages share. */
  private shared: { sort: SearchSort; quickFilter: QuickFilterEntry[] } = {
    sort: relevance,
    quickFilter: [],
  };
  state: ResultsState;

  constructor(public params: SearchResultsParams) {
    super();
    const { term, categoryId, campaignId, facets, isVoiceSearch } = params;
    const link = this.search.takeLink(isVoiceSearch ? undefined : term);
    this.state = {
      ...{ term, categoryId, campaignId, link },
      ...unfiltered,
      searches: 0,
      isReady: false,
      searchTerm: '',
      isOverlayShown: false,
      barVersion: 0,
      isBarFocused: false,
      zivoResultTerm: '',
      sortApplied: false,
      filters: getFiltersByProps(facets),
      deviceId: '',
      enableMarketplace: isOn('enable_marketplace'),
    };
  }

  /** Another results page may have been open meanwhile. */
  share(change: Partial<SearchResultsStore['shared']> = {}): void {
    this.shared = { ...this.shared, ...change };
    this.search.setState(this.shared);
  }

  /** Finds out what the first search needs. */
  async prepare(): Promise<void> {
    // Known by then, the quick filters show together with the products.
    void this.search.getEnableLinxQuickFilter();
    const deviceId = await Container.get(LinxImpulseService).associateDevice();
    await this.getSortByProps();
    this.setState({ deviceId, isReady: true });
  }

  private async getSortByProps(): Promise<void> {
    const [id, direction] = decode(this.params.order ?? '').split(':');
    if (!id) return;
    const ascending = direction === 'asc';
    await this.search.getSortId(id, ascending ? 'lowestPrice' : 'biggestPrice');
    const sort = { id, label: '', ascending, applied: true };
    this.share({ sort: { __typename: 'Sort', key: this.search.state.sortKey, ...sort } });
    this.setState({ sort, sortApplied: true });
  }

  /** The page was opened again with other params. */
  follow(params: SearchResultsParams): void {
    const { term, categoryId, campaignId } = params;
    const before = this.params;
    this.params = params;
    if (term === before.term && categoryId === before.categoryId && campaignId === before.campaignId) return;
    const link = this.search.takeLink(term);
    this.clearSearchFilter({ term, categoryId, campaignId, link, zivoResultTerm: '' });
  }

  /** Another search begins without the filters and the sort of the last one. */
  private clearSearchFilter(change: Partial<ResultsState>): void {
    this.setState({ ...unfiltered, ...change });
    this.share({ sort: relevance });
  }

  handleSearchNavbarFocus = () => this.setState({ isOverlayShown: true });
  hideOverlay = () => this.setState({ isOverlayShown: false });
  handleSearchHistoryClose = () =>
    this.setState(({ barVersion }) => ({
      isOverlayShown: false,
      searchTerm: '',
      barVersion: barVersion + 1,
      isBarFocused: false,
    }));
  /** Lets the customer type another term. */
  startNewSearch = () =>
    this.setState(({ barVersion }) => ({ barVersion: barVersion + 1, isBarFocused: true }));
  setSearchValue = (searchTerm: string) => this.setState({ searchTerm });
  setPaginationCount = (paginationCount: PaginationCount) => this.setState({ paginationCount });

  createReminder = (product: object) => Navigation.showModal('ReminderCreatePage', { product });

  handleSearch = (term: string): void => {
    this.handleSearchHistoryClose();
    const { categoryId, campaignId } = this.state;
    const isListWithoutTerm = categoryId || campaignId || this.params.programId || this.params.zivoCode;
    if (!term && !isListWithoutTerm) return;
    resultsEvents.termSubmitted(term, this.params.hidePrice);
    const searches = this.state.searches + 1;
    this.clearSearchFilter({ term, searches, link: this.search.takeLink(term) });
  };

  handleZivoSearch = (zivoResultTerm: string): void => {
    this.handleSearchHistoryClose();
    const searches = this.state.searches + 1;
    this.setState({ zivoResultTerm, searches, filters: [], sort: { ...byRelevance, ascending: false } });
    this.share({ sort: relevance });
    resultsEvents.offerTermSubmitted(this.params.zivoCode);
  };

  zivoCleanTerm = () => this.setState({ zivoResultTerm: '' });

  /** Searches for the term in all products, where it was searched among a category's or a campaign's. */
  searchEverywhere = (): void => this.clearSearchFilter({ categoryId: null, campaignId: null });

  /** Takes over what a result says about narrowing it. */
  setFilterResults(result: SearchResult): void {
    this.share({ quickFilter: result.quickFilter ?? [] });
    const isFilterShown = this.state.isFilterShown || this.canFilter(result);
    const availableFilters = result.filters ?? [];
    this.setState({ availableFilters, filterTotalQty: result.pagination.total, isFilterShown });
  }

  /** Whether results of this page can be narrowed at all. */
  mayFilter(): boolean {
    const { onTapGoToReminder, hideFiltersButton } = this.params;
    return !onTapGoToReminder && !hideFiltersButton && !this.state.campaignId;
  }

  private canFilter({ sorts, filters, products }: SearchResult): boolean {
    if (!this.mayFilter()) return false;
    // Filters that find nothing must be there to be taken off.
    if (this.state.filters.length > 0) return true;
    return products.length > 0 && Boolean(sorts?.length || filters?.length);
  }

  /** Narrows the results to a brand, beside what narrows them already. */
  onBrandTap = (brandId: string, brandName: string): void => {
    const { availableFilters, filters } = this.state;
    const group = availableFilters.find(({ label }) => label === BRAND_FILTER);
    if (!group) return;
    const chosen = filters.find(({ id }) => id === group.id)?.values ?? [];
    const value = { id: brandId, label: brandName, applied: true };
    const brands = {
      id: group.id,
      label: group.label,
      values: [...chosen.filter(({ id }) => id !== brandId), value],
    };
    this.setState({ filters: [...filters.filter(({ id }) => id !== group.id), brands] });
  };

  handleSortFilterSelectorTap = (): void => {
    const { term, categoryId, availableFilters, filterTotalQty } = this.state;
    resultsEvents.filterEntryTapped(this.search.state.nssBottomsheetSortEnable);
    Navigation.showModal('SortFilterSelectorPage', {
      term,
      categoryId,
      scope: toSearchScope(this.params),
      filters: availableFilters,
      qtyProducts: filterTotalQty,
      onNewSubmit: this.handleSelectedFiltersSubmit,
    });
  };

  handleSelectedFiltersSubmit = ({ appliedFilters, filters, totalItems }: FilterAnswer): void => {
    this.setState({ filters: appliedFilters, availableFilters: filters, filterTotalQty: totalItems });
    if (this.search.state.nssBottomsheetSortEnable) resultsEvents.filtersApplied();
  };

  ShowBottomSheetSort = (): void => {
    Navigation.showModal('SortFilterBottomSheet', {
      eventCategory: ANALYTICS_STRINGS.SEARCH.ORDER_BY.EVENT_CATEGORY,
      term: this.state.term,
      onSubmit: this.handleSelectedSortSubmit,
    });
    resultsEvents.sortTapped();
  };

  handleSelectedSortSubmit = (sort: Sort): void => {
    this.share({ sort: this.search.state.sort });
    this.setState({ sort, sortApplied: true });
  };
}
