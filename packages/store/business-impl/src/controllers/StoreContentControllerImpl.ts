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
    this.setState({ showMap });
  }

  protected tell(observer: StoreContentObserver, { showMap }: StoreContentState): void {
    observer.onShowMapChange(showMap);
  }
}
