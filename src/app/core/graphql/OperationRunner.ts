import type { NetworkStatus } from '@apollo/client';
import { StateContainer } from '../StateContainer';
import type { Hooks } from './operations';
import type { RequestFailure } from './RequestFailure';

interface RunnerState {
  /** A call has ended. */
  called: boolean;
  loading: boolean;
  data: unknown;
  error: RequestFailure | null;
  /** How far the last query has come. */
  networkStatus?: NetworkStatus;
}

type Hook<Value> = (value: Value) => unknown;

/**
 * Runs named operations for those who set their hooks once and follow the state. A hook stays until another takes its
 * place, whatever call it was set for; `query` and `mutate` keep each call's to itself.
 */
export abstract class OperationRunner extends StateContainer<RunnerState> {
  state: RunnerState = { called: false, loading: false, data: null, error: null };
  /** What an answer changes beside the data. */
  protected readonly withData: Partial<RunnerState> = {};
  private startHook?: () => unknown;
  protected successHook?: Hook<never>;
  protected errorHook?: Hook<RequestFailure>;

  onStart(hook: () => unknown): void {
    this.startHook = hook;
  }

  onSuccess<Data>(hook: Hook<Data>): void {
    this.successHook = hook;
  }

  onError(hook: Hook<RequestFailure>): void {
    this.errorHook = hook;
  }

  /** Ends when the operation has; a failure is the hook's. */
  protected async run<Data>(send: (hooks: Hooks<Data>) => Promise<unknown>): Promise<void> {
    await send({
      onStart: () => {
        this.startHook?.();
        this.setState({ loading: true });
      },
      onSuccess: data => {
        this.setState({ loading: false, data, error: null, ...this.withData });
        return this.successHook?.(data as never);
      },
      onError: error => {
        this.setState({ loading: false, error });
        return this.errorHook?.(error);
      },
    });
    this.setState({ called: true });
  }
}
