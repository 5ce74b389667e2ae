import { PaginationToGraphQLMapper } from '~/app/core/enums';
import { LiveQuery } from '~/app/core/query';
import type { StateContainer } from '~/app/core/StateContainer';
import type { AdherenceState, FoundProduct } from './AdherenceState';

/** So many pages without a product of the programme are passed over by themselves. */
const PAGES_AHEAD = 5;

const pagination = new PaginationToGraphQLMapper();

/** The catalogue's search, of which the programme's products are kept. */
export class ProductSearch {
  private readonly question = new LiveQuery('search', { fetchPolicy: 'no-cache', renew: null });

  constructor(private readonly owner: StateContainer<AdherenceState>) {}

  async start(searchText: string): Promise<FoundProduct[]> {
    this.owner.setState({ searchText, currentPageSearch: 0, hasMoreSearch: false, filteredSearchResult: [] });
    await this.ask({ term: searchText }, 0);
    return this.owner.state.filteredSearchResult;
  }

  async more(): Promise<FoundProduct[]> {
    const { searchText: term, currentPageSearch, loading } = this.owner.state;
    const next = currentPageSearch + 1;
    if (!loading) await this.ask({ term, pagination: pagination.map(next) }, next);
    return this.owner.state.filteredSearchResult;
  }

  /** The page counts as read when it has come. */
  private async ask(
    searchInput: { term: string; pagination?: ReturnType<typeof pagination.map> },
    page: number,
  ): Promise<void> {
    this.owner.setState({ loading: true, errorSearch: false });
    const answer = await this.question.ask(() => ({ searchInput }));
    if (!answer) return;
    if (answer.error) {
      this.owner.setState({ loading: false, errorSearch: true });
      return;
    }
    const result = answer.data.search;
    const found = result?.products.filter(({ adherence }) => adherence === true) ?? [];
    const hasMoreSearch = result?.pagination.hasNextPage ?? false;
    this.owner.setState(({ filteredSearchResult }) => ({
      filteredSearchResult: [...filteredSearchResult, ...found],
      currentPageSearch: page,
      hasMoreSearch,
      loading: false,
    }));
    if (found.length === 0 && hasMoreSearch && page < PAGES_AHEAD) await this.more();
  }
}
