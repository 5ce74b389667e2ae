import type { StoreFilter, StoreListResult, StoreRepository } from '../../contracts';
import type { Operations, PaginationInput, StoreFiltersInput } from '../../endpoints.generated';

/** Every chosen filter is there; the time that counts for "open now" is the back end's. */
const toInput = (filters: NonNullable<StoreFilter['filters']>): StoreFiltersInput =>
  Object.fromEntries(filters.map(id => [id, id === 'openNow' ? null : true]));

export class StoreRepositoryImpl implements StoreRepository {
  constructor(private readonly operations: Operations) {}

  async getStores(
    latitude: number,
    longitude: number,
    { search, filters }: StoreFilter,
    { page, window }: PaginationInput,
  ): Promise<StoreListResult> {
    const { listStore } = await this.operations.run('StoreRepository.getStores', {
      location: { latitude: String(latitude), longitude: String(longitude) },
      ...(search && { query: search }),
      ...(filters && { filters: toInput(filters) }),
      pagination: { page, window },
    });
    return listStore;
  }
}
