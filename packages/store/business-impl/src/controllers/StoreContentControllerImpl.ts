/*
 * Keeps whether the map is shown, starting with the list, and passes each change on as state and
 * as an observer event.
 */
import { ObservedController } from '@zq-bc/ports';
import type { StoreContentController, StoreContentObserver, StoreContentState } from '../../contracts';

/** Switches between the list and the map. */
export class StoreContentControllerImpl
  extends ObservedController<StoreContentState, StoreContentObserver>
  implements StoreContentController
{
  constructor() {
    super({ showMap: false });
  }

  changeShowMap(showMap: boolean): void {
    // The value is not compared with the one before, so setting it again is announced again.
    this.tell({ showMap }, observer => observer.onShowMapChange(showMap));
  }
}
