import { Container } from '~/app/core/container';
import { PaginationToGraphQLMapper } from '~/app/core/enums';
import { type QueryData, type QueryVariables, query, type RequestFailure } from '~/app/core/graphql';
import { PriceProvider } from '~/app/core/region';
import { SearchProvider } from '~/app/core/search';

export type SearchResult = NonNullable<QueryData<'search'>['search']>;
export type SearchInput = Omit<
  QueryVariables<'search'>['searchInput'],
  'pagination' | 'branchIdBranchStockId'
>;

/** Loads one page of a search at the region's prices; nothing when it can't be had. */
export async function loadResults(
  input: SearchInput,
  page: number,
  onError?: (error: RequestFailure) => void,
): Promise<SearchResult | null | undefined> {
  const pagination = new PaginationToGraphQLMapper().map(page);
  const { branchIdBranchStockIdWhenUserOpenApp: branchIdBranchStockId } = Container.get(PriceProvider).state;
  const searchInput = { ...input, pagination, branchIdBranchStockId };
  const answer = await query('search', { searchInput }, { fetchPolicy: 'no-cache', onError });
  if (answer.error) return undefined;
  if (!answer.data.search && page === 0) {
    Container.get(SearchProvider).notifyInvalidSuccessfulSearchResult(answer.data, input.term);
  }
  return answer.data.search;
}
