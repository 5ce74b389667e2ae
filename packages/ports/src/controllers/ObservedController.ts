import { type Listener, StateController } from './StateController';

/** A `StateController` that also takes an observer with names for what happens. A later one takes its place. */
export abstract class ObservedController<
  State extends object,
  Observer extends object,
> extends StateController<State> {
  protected observer?: Observer;

  override subscribe(observer: Listener<State> | Observer): () => void {
    if (typeof observer === 'function') return super.subscribe(observer as Listener<State>);
    this.observer = observer;
    return () => {
      if (this.observer === observer) this.unsubscribe();
    };
  }

  protected override watchAskers(): () => boolean {
    const { observer } = this;
    const isFollowed = super.watchAskers();
    return () => isFollowed() || (observer !== undefined && this.observer === observer);
  }

  unsubscribe(): void {
    this.observer = undefined;
  }

  /** Tells a new state, and the observer what has happened. */
  protected tell(change: Partial<State>, toObserver: (observer: Observer) => unknown): unknown {
    this.setState(change);
    return this.observer && toObserver(this.observer);
  }
}
