/*
 * Works out a new filter choice from the list the caller passes, then publishes it as state and as
 * a named event. It also leads back to the store list with the given params.
 */
import { type Navigator, ObservedController } from '@zq-bc/ports';
import type { FilterController, FilterObserver, FilterState, StoreFilterId } from '../../contracts';

export class FilterControllerImpl
  extends ObservedController<FilterState, FilterObserver>
  implements FilterController
{
  constructor(private readonly navigator: Navigator) {
    // Starts without a filters key, which differs from the empty list after a reset: nothing has
    // been changed yet.
    super({});
  }

  add(filters: readonly StoreFilterId[], id: StoreFilterId): void {
    this.show([...filters, id], 'onAdd');
  }

  /** Takes out the first one of that id. */
  remove(filters: readonly StoreFilterId[], id: StoreFilterId): void {
    // In ['parking', 'whatsapp', 'parking'], removing 'parking' finds place 0 and leaves
    // ['whatsapp', 'parking']. An absent id gives -1, which matches no index, so the list stays
    // equal but is still announced.
    const place = filters.indexOf(id);
    this.show(
      filters.filter((_, index) => index !== place),
      'onRemove',
    );
  }

  reset(): void {
    this.show([], 'onReset');
  }

  navigateToStoreScreen(params: object): void {
    this.navigator.navigate('store/store-screen', params);
  }

  unSubscribe(): void {
    this.unsubscribe();
  }

  /**
   * The event name doubles as the observer's method name, so state and observers get the same
   * list.
   */
  private show(filters: StoreFilterId[], change: keyof FilterObserver): void {
    this.tell({ filters }, observer => observer[change](filters));
  }
}
