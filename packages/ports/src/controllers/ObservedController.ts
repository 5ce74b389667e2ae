import { type Listener, StateController } from './StateController';

/** A `StateController` that also takes an observer with names for what happens, one at a time. */
export abstract class ObservedController<
  State extends object,
  Observer extends object,
> extends StateController<State> {
  override subscribe(observer: Listener<State> | Observer): () => void {
    if (typeof observer === 'function') return super.subscribe(observer as Listener<State>);
    this.subscribeState(state => this.tell(observer, state));
    return () => this.unsubscribe();
  }

  unsubscribe(): void {
    this.unsubscribeState();
  }

  /** Calls the observer by the name that fits the new state. */
  protected abstract tell(observer: Observer, state: State): void;
}
