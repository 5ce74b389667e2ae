import { captureException, LatestOnly } from '@zq-bc/ports';

/** Holds one observer, and tells it what came of the last thing that was asked. */
export class ObserverSlot<Observer> {
  private observer?: Observer;
  private readonly question = new LatestOnly();

  set(observer?: Observer): void {
    this.observer = observer;
  }

  /** Never fails. Gives nothing after a failure. */
  async ask<Result>(
    load: () => Promise<Result>,
    onSuccess: (observer: Observer, result: Result) => void,
    onError: (observer: Observer) => void,
  ): Promise<Result | undefined> {
    const isLast = this.question.begin();
    const tell = (toObserver: (observer: Observer) => void) => {
      if (this.observer && isLast()) toObserver(this.observer);
    };
    try {
      const result = await load();
      tell(observer => onSuccess(observer, result));
      return result;
    } catch (error) {
      captureException(error);
      tell(onError);
      return undefined;
    }
  }
}
