import type { SearchInput } from './loadResults';
import type { SearchResultsListProps } from './SearchResultsList';
import type { SearchResultsParams } from './SearchResultsParams';

export const toId = (id?: number | string | null) => (id === undefined || id === null ? id : String(id));

type Scope = Pick<SearchResultsParams, 'programId' | 'zivoCode' | 'productIds' | 'zoltAcceleratorId'>;

/** What a list keeps to, whatever is searched in it. */
export const toSearchScope = ({
  programId,
  zivoCode,
  productIds,
  zoltAcceleratorId,
}: Scope): SearchInput => ({
  programId: toId(programId),
  zivoCode,
  productIds: productIds?.map(String),
  zoltAcceleratorId: Number.parseInt(String(zoltAcceleratorId), 10) || null,
});

/** A list's inputs as the back end takes them. */
export function toSearchInput(list: SearchResultsListProps): SearchInput {
  return {
    ...toSearchScope(list),
    term: list.term,
    categoryId: toId(list.categoryId),
    campaignId: toId(list.campaignId),
    sort: list.sort,
    filters: [...list.filters],
    enableMarketplace: list.enableMarketplace,
    link: list.link,
    deviceId: list.deviceId,
  };
}
