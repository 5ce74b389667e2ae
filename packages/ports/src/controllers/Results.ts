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
  implements Observed<Result>, Observer<Result>
{
  constructor() {
    super({ loading: false });
  }

  onLoading(): unknown {
    return this.tell({ loading: true, error: undefined }, observer => observer.onLoading?.());
  }

  onSuccess(...result: [data: Result, message?: string]): unknown {
    const [data, message] = result;
    const next = { loading: false, data, message, error: undefined };
    return this.tell(next, observer => observer.onSuccess(...result));
  }

  onError(message?: string): unknown {
    const next = { loading: false, data: undefined, message: undefined, error: message ?? '' };
    return this.tell(next, observer => observer.onError(message));
  }
}
