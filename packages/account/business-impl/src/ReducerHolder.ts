import { NoConnectionError } from '@zq-bc/ports';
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
export function messageOf(error: unknown): string {
  return error instanceof NoConnectionError ? 'Sem conexão com a internet' : (error as Error).message;
}
