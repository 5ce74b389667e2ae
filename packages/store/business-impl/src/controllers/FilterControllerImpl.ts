import type { Navigator } from '@zq-bc/ports';
import type { FilterController, FilterObserver, StoreFilterId } from '../../contracts';

export class FilterControllerImpl implements FilterController {
  private observer?: FilterObserver;

  constructor(private readonly navigator: Navigator) {}

  add(filters: readonly StoreFilterId[], id: StoreFilterId): void {
    this.observer?.onAdd([...filters, id]);
  }

  /** Takes out the first one of that id. */
  remove(filters: readonly StoreFilterId[], id: StoreFilterId): void {
    const place = filters.indexOf(id);
    this.observer?.onRemove(filters.filter((_, index) => index !== place));
  }

  reset(): void {
    this.observer?.onReset();
  }

  navigateToStoreScreen(params: object): void {
    this.navigator.navigate('store/store-screen', params);
  }

  subscribe(observer: FilterObserver): void {
    this.observer = observer;
  }

  unSubscribe(): void {
    this.observer = undefined;
  }
}
