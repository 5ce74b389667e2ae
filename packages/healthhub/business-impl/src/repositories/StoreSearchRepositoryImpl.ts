import type { HealthHubStore, StoreRegionOption, StoreSearchRepository } from '../../contracts';
import type { Endpoints, Operations } from '../../endpoints.generated';
import { toStore } from './toStore';

type StoreSearch = Extract<keyof Endpoints, `StoreSearchRepository.getStoresBy${string}`>;

export class StoreSearchRepositoryImpl implements StoreSearchRepository {
  constructor(private readonly operations: Operations) {}

  getStoresByRegisteredAddress(date: string, serviceId: string, userCep: string): Promise<HealthHubStore[]> {
    return this.search('StoreSearchRepository.getStoresByRegisteredAddress', { date, serviceId, userCep });
  }

  getStoresByGeoLocation(
    date: string,
    serviceId: string,
    latitude: number,
    longitude: number,
  ): Promise<HealthHubStore[]> {
    const filter = { date, serviceId, latitude, longitude };
    return this.search('StoreSearchRepository.getStoresByGeoLocation', filter);
  }

  getStoresBySearch(date: string, serviceId: string, address: string): Promise<HealthHubStore[]> {
    return this.search('StoreSearchRepository.getStoresBySearch', { date, serviceId, address });
  }

  getStoresByMostRecent(date: string, serviceId: string, mainID: number): Promise<HealthHubStore[]> {
    return this.search('StoreSearchRepository.getStoresByMostRecent', { date, serviceId, mainID });
  }

  async getStoresStates(serviceId: string): Promise<StoreRegionOption[]> {
    const where = { serviceId };
    const answer = await this.operations.run('StoreSearchRepository.scheduleGetStoresStates', where);
    return answer.scheduleGetStoresStates;
  }

  async getStoresCities(serviceId: string, state: string): Promise<StoreRegionOption[]> {
    const where = { serviceId, state };
    const answer = await this.operations.run('StoreSearchRepository.scheduleGetStoresCities', where);
    return answer.scheduleGetStoresCities;
  }

  async getStoresDistricts(serviceId: string, state: string, city: string): Promise<StoreRegionOption[]> {
    const where = { serviceId, state, city };
    const answer = await this.operations.run('StoreSearchRepository.scheduleGetStoresDistricts', where);
    return answer.scheduleGetStoresDistricts;
  }

  private async search<Key extends StoreSearch>(
    key: Key,
    filter: Endpoints[Key]['variables'],
  ): Promise<HealthHubStore[]> {
    const { listStoresByFilter } = await this.operations.run<StoreSearch>(key, filter);
    return listStoresByFilter.map(toStore);
  }
}
