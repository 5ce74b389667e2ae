import type { HealthHubStore, StoreRepository } from '../../contracts';

export class StoreRepositoryImpl implements StoreRepository {
  private store?: HealthHubStore;

  getStore(): HealthHubStore | undefined {
    return this.store;
  }

  setStore(store: HealthHubStore): void {
    this.store = store;
  }
}
