import { Container } from '~/app/core/container';
import { PaginationToGraphQLMapper } from '~/app/core/enums';
import { type QueryData, type QueryVariables, query, type RequestFailure } from '~/app/core/graphql';
import { type BranchStockPair, PriceProvider } from '~/app/core/region';
import { StateContainer } from '~/app/core/StateContainer';

export type SearchResult = NonNullable<QueryData<'search'>['search']>;
/** What a search is about. Its pages are counted here, and the customer's region is found out here. */
export type SearchInput = Omit<
  QueryVariables<'search'>['searchInput'],
  'pagination' | 'branchIdBranchStockId'
>;

export interface PaginationCount {
  hasErrors: boolean;
  loading: boolean;
  hasData: boolean;
  pagination?: SearchResult['pagination'];
}

interface Pages {
  /** All products so far, with the pagination of the last page and everything else of the first. */
  result?: SearchResult;
  loading: boolean;
  error?: RequestFailure;
  isLoadingMore: boolean;
  /** The next page could not be had; the customer may try again. */
  hasMoreFailed: boolean;
  /** Listed products that earn more loyalty points. */
  skuZoltProducts: readonly number[];
}

export interface SearchListeners {
  onSuccess(result: SearchResult): void;
  onError(error: RequestFailure): void;
  /** The back end answered without a result. */
  onNothing(answer: QueryData<'search'>): void;
  /** How far the search is, from its first answer on. */
  onCount(count: PaginationCount): void;
}

interface Search {
  input: SearchInput;
  listeners: SearchListeners;
  /** All pages of a search have the prices of one region. */
  region: BranchStockPair | null;
}

const currentRegion = () => Container.get(PriceProvider).state.branchIdBranchStockIdWhenUserOpenApp;

const start: Pages = {
  result: undefined,
  loading: true,
  error: undefined,
  isLoadingMore: false,
  hasMoreFailed: false,
  skuZoltProducts: [],
};

/** Loads the results of one search at a time, page by page. Answers to an earlier search are dropped. */
export class SearchPages extends StateContainer<Pages> {
  state = start;
  private current?: Search;
  private wasAnswered = false;

  async search(input: SearchInput, listeners: SearchListeners): Promise<void> {
    const search = { input, listeners, region: currentRegion() };
    this.current = search;
    this.change(start);
    const answer = await this.load(0, search);
    if (this.current !== search) return;
    if (answer instanceof Error) {
      this.change({ loading: false, error: answer });
      listeners.onError(answer);
      return;
    }
    this.wasAnswered = true;
    const result = answer.search ?? undefined;
    if (result) this.take(result, search);
    else {
      this.change({ loading: false });
      listeners.onNothing(answer);
    }
  }

  /** Loads the page after the last one that arrived, unless it is on its way or there is none. */
  loadMore = async (): Promise<void> => {
    const { result, isLoadingMore } = this.state;
    const search = this.current;
    if (!search || !result?.pagination.hasNextPage || isLoadingMore) return;
    this.change({ isLoadingMore: true, hasMoreFailed: false });
    const answer = await this.load(result.pagination.page + 1, search);
    if (this.current !== search) return;
    const more = answer instanceof Error ? undefined : answer.search;
    if (!more) {
      this.change({ isLoadingMore: false, hasMoreFailed: true });
      return;
    }
    const products = [...result.products, ...more.products];
    this.take({ ...result, products, pagination: more.pagination }, search);
  };

  /**
   * The customer's region became known. The first page comes again with its prices; where more pages are listed
   * already, they stay, so that nobody loses their place.
   */
  async updateRegion(): Promise<void> {
    const { loading, isLoadingMore, result } = this.state;
    const before = this.current;
    const region = currentRegion();
    if (!before || before.region === region) return;
    if (loading) {
      await this.search(before.input, before.listeners);
      return;
    }
    if (!result || isLoadingMore || result.pagination.page > 0) return;
    const search = { ...before, region };
    this.current = search;
    const answer = await this.load(0, search);
    if (this.current === search && !(answer instanceof Error) && answer.search)
      this.take(answer.search, search);
  }

  /** Asks the same question again. */
  retry = (): void => {
    if (this.current) void this.search(this.current.input, this.current.listeners);
  };

  stop(): void {
    this.current = undefined;
  }

  private take(result: SearchResult, { listeners }: Search): void {
    this.change({ result, loading: false, isLoadingMore: false });
    void this.findZoltProducts(result);
    listeners.onSuccess(result);
  }

  private change(next: Partial<Pages>): void {
    this.setState(next);
    if (!this.wasAnswered) return;
    const { result, loading, isLoadingMore } = this.state;
    this.current?.listeners.onCount({
      hasErrors: !loading && !result,
      loading: loading || isLoadingMore,
      hasData: Boolean(result?.products.length),
      pagination: result?.pagination,
    });
  }

  private async load(page: number, { input, region }: Search): Promise<QueryData<'search'> | RequestFailure> {
    const pagination = new PaginationToGraphQLMapper().map(page);
    let failure: RequestFailure | undefined;
    const data = await query(
      'search',
      { searchInput: { ...input, pagination, branchIdBranchStockId: region } },
      {
        fetchPolicy: 'no-cache',
        onError: error => {
          failure = error;
        },
      },
    );
    return failure ?? data ?? { search: null };
  }

  private async findZoltProducts(result: SearchResult): Promise<void> {
    if (result.products.length === 0) return;
    const skus = result.products.map(({ sku }) => sku);
    const answer = await query('get-zolt-tag-product', { skus }, { fetchPolicy: 'no-cache' });
    if (this.state.result === result) this.setState({ skuZoltProducts: answer?.verifyZoltTagProduct ?? [] });
  }
}
