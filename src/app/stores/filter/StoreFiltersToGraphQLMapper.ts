import { clock } from '@zq-bc/ports';
import type { StoreFiltersInput } from '~/app/data/graphql/operations.generated';
import { type FilterIds, StoreFilterId } from './storeFilters';

const withZero = (part: number) => String(part).padStart(2, '0');

/** "3:09:05" on a Wednesday at 9:05 */
function currentTime(): string {
  const now = clock.now();
  return `${now.getDay()}:${withZero(now.getHours())}:${withZero(now.getMinutes())}`;
}

const timed: FilterIds = [StoreFilterId.NOW_OPEN, StoreFilterId.OPEN_TODAY_24H];

export class StoreFiltersToGraphQLMapper {
  /** The `filters` variable of a store query. What depends on the time carries the phone's. */
  map(filters?: FilterIds): StoreFiltersInput {
    return Object.fromEntries(filters?.map(id => [id, timed.includes(id) ? currentTime() : true]) ?? []);
  }
}
