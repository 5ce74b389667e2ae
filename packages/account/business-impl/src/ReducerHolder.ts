import type { Observed, Observer } from '../contracts';

/** Base of the controllers: at most one screen hears of their results. */
export abstract class ReducerHolder<Result = unknown> implements Observed<Result> {
  protected reducer?: Observer<Result>;

  subscribe(reducer: Observer<Result>): void {
    this.reducer = reducer;
  }

  unsubscribe(): void {
    this.reducer = undefined;
  }
}

/** What to tell the customer of a failure. */
export const messageOf = (error: unknown): string => (error instanceof Error ? error.message : '');
