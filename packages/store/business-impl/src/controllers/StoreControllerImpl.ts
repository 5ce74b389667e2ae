/*
 * Loads stores page by page and publishes them as one growing list. Each call starts a new
 * request, and only the latest may change the state or reach the observer with its outcome; an
 * overtaken one still returns its own result to its caller. Failures are captured and end as
 * undefined, not as a rejection.
 */
import { appendNew, captureException, LatestOnly, type Navigator, ObservedController } from '@zq-bc/ports';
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
  private readonly last = new LatestOnly();

  constructor(
    private readonly repository: StoreRepository,
    private readonly navigator: Navigator,
  ) {
    super({ hasFailed: false });
  }

  async getStores(
    latitude: number,
    longitude: number,
    storeFilter: StoreFilter,
    pagination: PaginationInput,
  ): Promise<StoreListResult | undefined> {
    // Must come before the await: the returned check later tells whether another call has begun in
    // the meantime.
    const isLast = this.last.begin();
    const isSearch = (storeFilter.search?.length ?? 0) > SHORT;
    const isAnew = pagination.page === 0;
    // Another list begins: a further page of it belongs to none of the stores before.
    this.setState(isAnew ? { stores: undefined, hasFailed: false } : { hasFailed: false });
    // The empty change leaves the stores alone; only the observer hears that a search begins.
    if (isSearch) this.tell({}, observer => observer.OnSearch());
    try {
      const result = await this.repository.getStores(latitude, longitude, storeFilter, pagination);
      // Goes by the page the server reports, not the one asked for. The state is read after the
      // await, so it is the list as it stands now.
      const before = result.pagination.page === 0 ? [] : (this.getState().stores ?? []);
      // Stores are matched by id, as a store may come again on a later page if the list shifts
      // between requests.
      const stores = appendNew(before, result.stores, ({ id }) => id);
      const next = { stores, pagination: result.pagination };
      // With 20 stores shown and 20 more fetched, the state holds up to 40, while the observer
      // gets just the 20 of this page.
      if (isLast()) this.tell(next, observer => observer.onSuccess(result.stores, result.pagination));
      return result;
    } catch (error) {
      // Captured even for an overtaken request, whose failure the screen does not show.
      captureException(error);
      // Further pages leave the ones before in place.
      const next = isAnew ? { stores: undefined, hasFailed: true } : { hasFailed: true };
      if (isLast()) this.tell(next, observer => observer.onError('Error'));
      return undefined;
    }
  }

  navigateToFilter(params?: object): void {
    // Calls navigate without a second argument when there are no params, instead of passing
    // undefined.
    if (params) this.navigator.navigate('store/filter-screen', params);
    else this.navigator.navigate('store/filter-screen');
  }

  navigateToStoreDetail(store: Store): void {
    this.navigator.navigate('store/detail-screen', { store });
  }

  protected override beginAnew(): void {
    // Comes before the base class starts over, so that a request from the earlier use is let go
    // first.
    this.last.forget();
    super.beginAnew();
  }
}
