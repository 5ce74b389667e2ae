import { Container } from '~/app/core/container';
import { PaginationToGraphQLMapper } from '~/app/core/enums';
import { type QueryData, type QueryVariables, query } from '~/app/core/graphql';
import { PriceProvider } from '~/app/core/region';
import { toId } from '../search/results/toSearchInput';
import type { AcceleratorScope } from './LoyaltySelectionParams';

export type Selection = NonNullable<QueryData<'search'>['search']>;
type SearchInput = QueryVariables<'search'>['searchInput'];

export interface SelectionQuestion {
  scope: AcceleratorScope;
  term: string;
  sort?: SearchInput['sort'];
  filters: NonNullable<SearchInput['filters']>;
}

const nothing: Selection = {
  products: [],
  filters: [],
  sorts: [],
  quickFilter: [],
  pagination: { page: 0, window: 0, total: 0, hasNextPage: false },
  customData: { searchId: null, urlRedirectApp: null, originProductsV2: null },
};

function toAcceleratorId(id: AcceleratorScope['zoltAcceleratorId']): number | null {
  return id === undefined ? null : Number(id);
}

/** An accelerator's products as the back end knows them. */
export const toSelectionScope = (scope: AcceleratorScope): SearchInput => ({
  programId: toId(scope.programId),
  categoryId: toId(scope.categoryId),
  campaignId: toId(scope.campaignId),
  zivoCode: scope.zivoCode,
  zoltAcceleratorId: toAcceleratorId(scope.zoltAcceleratorId),
  brandId: toId(scope.brandId),
  productBrandId: toId(scope.productBrandId),
  grmId: toId(scope.grmId),
  groupId: toId(scope.groupId),
  subCategoryId: toId(scope.subCategoryId),
  subGroupId: toId(scope.subGroupId),
  productIds: scope.productIds?.map(String),
});

/** Searches among an accelerator's products. Gives nothing when the search failed. */
export async function loadSelection(
  { scope, term, sort, filters }: SelectionQuestion,
  page: number,
): Promise<Selection | undefined> {
  const searchInput: SearchInput = {
    ...toSelectionScope(scope),
    term,
    sort,
    filters,
    pagination: Container.get(PaginationToGraphQLMapper).map(page),
    branchIdBranchStockId: Container.get(PriceProvider).state.branchIdBranchStockIdWhenUserOpenApp,
  };
  const variables = { searchInput, isZoltNewAccelerator: true };
  const answer = await query('search', variables, { fetchPolicy: 'no-cache' });
  return answer.error ? undefined : (answer.data.search ?? nothing);
}
