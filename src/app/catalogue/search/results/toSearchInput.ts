import type { SearchInput } from './loadResults';
import type { SearchResultsListProps } from './SearchResultsList';

const toId = (id?: number | string | null) => (id === undefined || id === null ? id : String(id));

/** A list's inputs as the back end takes them. */
export function toSearchInput(list: SearchResultsListProps): SearchInput {
  return {
    term: list.term,
    programId: toId(list.programId),
    categoryId: toId(list.categoryId),
    campaignId: toId(list.campaignId),
    zivoCode: list.zivoCode,
    productIds: list.productIds?.map(String),
    sort: list.sort,
    filters: [...list.filters],
    zoltAcceleratorId: Number.parseInt(String(list.zoltAcceleratorId), 10) || null,
    enableMarketplace: list.enableMarketplace,
    link: list.link,
    deviceId: list.deviceId,
  };
}
