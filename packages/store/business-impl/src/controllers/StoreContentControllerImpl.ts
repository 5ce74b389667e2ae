import type { StoreContentController, StoreContentObserver } from '../../contracts';

/** Switches between the list and the map. */
export class StoreContentControllerImpl implements StoreContentController {
  private observer?: StoreContentObserver;

  changeShowMap(value: boolean): void {
    this.observer?.onShowMapChange(value);
  }

  subscribe(observer: StoreContentObserver): void {
    this.observer = observer;
  }

  unsubscribe(): void {
    this.observer = undefined;
  }
}
