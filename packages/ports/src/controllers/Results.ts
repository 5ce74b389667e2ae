import { ObservedController } from './ObservedController';
import type { Followed, Listener } from './StateController';

/** What came of the last thing that a controller was asked for. */
export interface Outcome<Result = unknown> {
  loading: boolean;
  /** Stays while more is loading. */
  data?: Result;
  message?: string;
  /** Empty when there is nothing to say about the failure. */
  error?: string;
}

/** Receives a controller's results. */
export interface Observer<Result = unknown> {
  onLoading?(): unknown;
  onSuccess(result: Result, message?: string): unknown;
  onError(message?: string): unknown;
}

/** What others see of such a controller. */
export interface Observed<Result = unknown> extends Followed<Outcome<Result>> {
  subscribe(observer: Observer<Result> | Listener<Outcome<Result>>): () => void;
  unsubscribe(): void;
}

/** Base of the controllers that tell what came of each thing they are asked for. */
export class Results<Result = unknown>
  extends ObservedController<Outcome<Result>, Observer<Result>>
  implements Observed<Result>
{
  /** Failures that came while another screen had taken the place of the one that asked. */
  private readonly missed = new WeakMap<Observer<Result>, string | undefined>();

  constructor() {
    super({ loading: false });
  }

  override subscribe(observer: Observer<Result> | Listener<Outcome<Result>>): () => void {
    const stop = super.subscribe(observer);
    if (typeof observer !== 'function' && this.missed.has(observer)) {
      const message = this.missed.get(observer);
      this.missed.delete(observer);
      observer.onError(message);
    }
    return stop;
  }

  /**
   * For what is asked now: who follows now hears how it ends, and nobody else does. So an operation begins with it, before it
   * waits.
   */
  ask(): Required<Observer<Result>> {
    const { observer: asker } = this;
    const isAwaited = this.watchAskers();
    const tell = (next: Partial<Outcome<Result>>, toAsker: (observer: Observer<Result>) => unknown) =>
      isAwaited() ? this.tell(next, observer => observer === asker && toAsker(observer)) : undefined;
    return {
      onLoading: () => tell({ loading: true, error: undefined }, observer => observer.onLoading?.()),
      onSuccess: (...result) => {
        const [data, message] = result;
        const next = { loading: false, data, message, error: undefined };
        return tell(next, observer => observer.onSuccess(...result));
      },
      onError: message => {
        if (asker && this.observer !== asker) this.missed.set(asker, message);
        const next = { loading: false, data: undefined, message: undefined, error: message ?? '' };
        return tell(next, observer => observer.onError(message));
      },
    };
  }
}
