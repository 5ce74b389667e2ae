import type { Navigator } from '@zq-bc/ports';
import type {
  Store,
  StoreController,
  StoreFilter,
  StoreListObserver,
  StoreListResult,
  StoreRepository,
} from '../../contracts';
import type { PaginationInput } from '../../endpoints.generated';

/** Shorter texts are still being typed. */
const SHORT = 3;

export class StoreControllerImpl implements StoreController {
  private observer?: StoreListObserver;
  private last?: object;

  constructor(
    private readonly repository: StoreRepository,
    private readonly navigator: Navigator,
  ) {}

  /** The observer hears only the answer to the last question. */
  async getStores(
    latitude: number,
    longitude: number,
    storeFilter: StoreFilter,
    pagination: PaginationInput,
  ): Promise<StoreListResult | undefined> {
    const question = {};
    this.last = question;
    const listener = () => (this.last === question ? this.observer : undefined);
    try {
      if ((storeFilter.search?.length ?? 0) > SHORT) this.observer?.OnSearch();
      const result = await this.repository.getStores(latitude, longitude, storeFilter, pagination);
      listener()?.onSuccess(result.stores, result.pagination);
      return result;
    } catch {
      listener()?.onError('Error');
      return undefined;
    }
  }

  subscribe(observer: StoreListObserver): void {
    this.observer = observer;
  }

  unsubscribe(): void {
    this.observer = undefined;
  }

  navigateToFilter(params?: object): void {
    if (params) this.navigator.navigate('store/filter-screen', params);
    else this.navigator.navigate('store/filter-screen');
  }

  navigateToStoreDetail(store: Store): void {
    this.navigator.navigate('store/detail-screen', { store });
  }
}
