import { type Navigator, ObservedController } from '@zq-bc/ports';
import type { FilterController, FilterObserver, FilterState, StoreFilterId } from '../../contracts';

export class FilterControllerImpl
  extends ObservedController<FilterState, FilterObserver>
  implements FilterController
{
  constructor(private readonly navigator: Navigator) {
    super({});
  }

  add(filters: readonly StoreFilterId[], id: StoreFilterId): void {
    this.setState({ filters: [...filters, id], change: 'onAdd' });
  }

  /** Takes out the first one of that id. */
  remove(filters: readonly StoreFilterId[], id: StoreFilterId): void {
    const place = filters.indexOf(id);
    this.setState({ filters: filters.filter((_, index) => index !== place), change: 'onRemove' });
  }

  reset(): void {
    this.setState({ filters: [], change: 'onReset' });
  }

  navigateToStoreScreen(params: object): void {
    this.navigator.navigate('store/store-screen', params);
  }

  unSubscribe(): void {
    this.unsubscribe();
  }

  protected tell(observer: FilterObserver, { filters = [], change = 'onReset' }: FilterState): void {
    observer[change](filters);
  }
}
