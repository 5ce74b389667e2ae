import type { HealthHubStore, StoreRegionOption, StoreSearchRepository } from '../../contracts';
import type { Operations, ScheduleStoresInput } from '../../endpoints.generated';
import { toStore } from './toStore';

/** The stores that do a service, and where there are any */
export class StoreSearchRepositoryImpl implements StoreSearchRepository {
  constructor(private readonly operations: Operations) {}

  async getStores(filter: ScheduleStoresInput): Promise<HealthHubStore[]> {
    const answer = await this.operations.run('StoreSearchRepository.getStores', { filter });
    return answer.listStoresByFilter.map(toStore);
  }

  async getStoresStates(serviceId: string): Promise<StoreRegionOption[]> {
    const answer = await this.operations.run('StoreSearchRepository.getStoresStates', { serviceId });
    return answer.scheduleGetStoresStates;
  }

  async getStoresCities(serviceId: string, state: string): Promise<StoreRegionOption[]> {
    const answer = await this.operations.run('StoreSearchRepository.getStoresCities', { serviceId, state });
    return answer.scheduleGetStoresCities;
  }

  async getStoresDistricts(serviceId: string, state: string, city: string): Promise<StoreRegionOption[]> {
    const where = { serviceId, state, city };
    const answer = await this.operations.run('StoreSearchRepository.getStoresDistricts', where);
    return answer.scheduleGetStoresDistricts;
  }
}
