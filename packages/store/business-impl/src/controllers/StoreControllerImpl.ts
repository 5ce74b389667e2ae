import { LastQuestion, type Navigator, ObservedController } from '@zq-bc/ports';
import type {
  Store,
  StoreController,
  StoreFilter,
  StoreListObserver,
  StoreListResult,
  StoreListState,
  StoreRepository,
} from '../../contracts';
import type { PaginationInput } from '../../endpoints.generated';

/** Shorter texts are still being typed. */
const SHORT = 3;

export class StoreControllerImpl
  extends ObservedController<StoreListState, StoreListObserver>
  implements StoreController
{
  private readonly last = new LastQuestion();

  constructor(
    private readonly repository: StoreRepository,
    private readonly navigator: Navigator,
  ) {
    super({ status: 'loading' });
  }

  async getStores(
    latitude: number,
    longitude: number,
    storeFilter: StoreFilter,
    pagination: PaginationInput,
  ): Promise<StoreListResult | undefined> {
    const isLast = this.last.begin();
    const isSearch = (storeFilter.search?.length ?? 0) > SHORT;
    if (isSearch) this.setState({ status: 'searching', stores: undefined, page: undefined });
    else this.setState({ status: 'loading' });
    try {
      const page = await this.repository.getStores(latitude, longitude, storeFilter, pagination);
      const before = page.pagination.page === 0 ? [] : (this.getState().stores ?? []);
      if (isLast()) this.setState({ stores: [...before, ...page.stores], page, status: 'loaded' });
      return page;
    } catch {
      if (isLast()) this.setState({ status: 'failed' });
      return undefined;
    }
  }

  navigateToFilter(params?: object): void {
    if (params) this.navigator.navigate('store/filter-screen', params);
    else this.navigator.navigate('store/filter-screen');
  }

  navigateToStoreDetail(store: Store): void {
    this.navigator.navigate('store/detail-screen', { store });
  }

  protected override beginAnew(): void {
    this.last.forget();
    super.beginAnew();
  }

  protected tell(observer: StoreListObserver, { status, page }: StoreListState): void {
    if (status === 'searching') observer.OnSearch();
    if (status === 'failed') observer.onError('Error');
    if (status === 'loaded' && page) observer.onSuccess(page.stores, page.pagination);
  }
}
