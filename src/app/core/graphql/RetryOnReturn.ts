import { onReturnOrOnline } from './onReturnOrOnline';
import type { RequestFailure } from './RequestFailure';

/** For containers what `useRetryOnReturn` is for components: does again what failed, once the customer is back or online. */
export class RetryOnReturn {
  private again?: () => unknown;

  constructor() {
    onReturnOrOnline(() => {
      const { again } = this;
      this.forget();
      again?.();
    });
  }

  /** Only the last thing that failed is done again, and nothing that the back end has refused. */
  later(failure: RequestFailure, again: () => unknown): void {
    this.again = failure.isRefusal ? undefined : again;
  }

  forget(): void {
    this.again = undefined;
  }
}
