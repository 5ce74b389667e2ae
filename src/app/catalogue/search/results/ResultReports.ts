import { Container } from '~/app/core/container';
import { LinxImpulseService, SearchProvider } from '~/app/core/search';
import {
  getOfferScreenName,
  ResultsAnalytics,
  type ResultsContext,
  resultsEvents,
} from '../../list-analytics';
import type { SearchResult } from './loadResults';
import type { SearchResultsStore } from './SearchResultsStore';

const SEARCH_SCREEN = '/search/';

/** Tells analytics and the search service what a results page lists. */
export class ResultReports extends ResultsAnalytics {
  private isFirstResult = true;
  private lastTerm?: string | null;
  private searchId?: string | null;
  /** The last page that was reported to the search service, and how many products by then. */
  private fetchMoreCounterPage = 0;
  private fetchMoreCounterSlice = 0;

  constructor(private readonly store: SearchResultsStore) {
    super(
      (): ResultsContext => ({
        ...store.params,
        fatherCategoryName: store.params.fatherCategoryName ?? store.params.categoryName,
        term: store.state.term,
        zivoResultTerm: store.state.zivoResultTerm,
      }),
    );
  }

  /** The page came into view. */
  handleVisit(): void {
    resultsEvents.screenShown(this.getScreenNameTagify());
    this.sendAnalytics();
  }

  async handleResult(result: SearchResult, isVisible: boolean): Promise<void> {
    const { term, isFilterShown, paginationCount } = this.store.state;
    const { page, window } = result.pagination;
    const isNewPage = page > 0 && page !== this.fetchMoreCounterPage;
    const isTermSearch = Boolean(this.store.params.term);

    const eventScreen = this.getScreenNameTagify();
    if (isVisible) resultsEvents.screenShown(eventScreen);
    if (eventScreen === SEARCH_SCREEN) resultsEvents.searched(term);
    const isSorted = Boolean(Container.get(SearchProvider).state.sort.label);
    if (page === 0 && !isSorted && !isFilterShown && isTermSearch) resultsEvents.resultsViewed();
    if (isTermSearch && !paginationCount?.loading) resultsEvents.pageLoaded(page, window, term);

    const isFirstOfTerm = this.isFirstResult || term !== this.lastTerm;
    if (isFirstOfTerm || isNewPage) this.handleArraySearchProductsAnalytics(result.products);
    if (this.isFirstResult) resultsEvents.firstResult(term);
    this.isFirstResult = false;
    this.lastTerm = term;
    if (isVisible) this.reportAttribution(result);
    if (result.products.length === 0) resultsEvents.nothingFound(term);

    if (await Container.get(SearchProvider).getEnableLinxSearch())
      this.sendLinxEventSearch(result, isNewPage, term);
  }

  private getScreenNameTagify(): string {
    const { breadCrumb, isZivo, zivoCode } = this.store.params;
    if (this.store.state.term) return SEARCH_SCREEN;
    return breadCrumb ?? (isZivo ? getOfferScreenName(zivoCode) : this.getScreenName());
  }

  private reportAttribution({ products }: SearchResult): void {
    const { isZivo, categoryId, fatherCategoryName } = this.store.params;
    if (!isZivo && (!categoryId || this.store.state.term)) return;
    resultsEvents.listAttributed(products, fatherCategoryName);
  }

  /** Reports a new search whole, and of a further page only what it added. */
  private sendLinxEventSearch(
    { products, customData, pagination }: SearchResult,
    isNewPage: boolean,
    query?: string | null,
  ) {
    const searchId = customData?.searchId;
    const isNews = searchId !== this.searchId || isNewPage;
    this.searchId = searchId;
    this.fetchMoreCounterPage = pagination.page;
    if (!searchId || !isNews) return;
    const listed = isNewPage ? products.slice(this.fetchMoreCounterSlice) : products;
    this.fetchMoreCounterSlice = products.length;
    const items = listed.map(({ sku, skuString }) => ({ pid: sku, sku: skuString }));
    void Container.get(LinxImpulseService).postLinx(items.length > 0 ? 'search' : 'emptysearch', {
      query,
      items,
      searchId,
    });
  }
}
