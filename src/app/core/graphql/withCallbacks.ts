import type { Answered } from './operations';
import type { RequestFailure } from './RequestFailure';

/** What the caller of an operation hears who doesn't wait for its outcome. */
export interface OperationCallbacks<Data = void> {
  isLoading?: (isLoading: boolean) => void;
  onSuccess?: (data: Data) => unknown;
  onError?: (error: RequestFailure) => unknown;
}

/**
 * The other form of an operation, which takes callbacks first and ends when they have: `addProducts(callbacks)(products)`.
 * Whoever can wait awaits the operation itself, which says what came of it.
 */
export const withCallbacks =
  <Input extends unknown[], Data>(operation: (...input: Input) => Promise<Answered<Data>>) =>
  ({ isLoading, onSuccess, onError }: OperationCallbacks<Data> = {}) =>
  async (...input: Input): Promise<void> => {
    isLoading?.(true);
    const answer = await operation(...input);
    if (answer.error) await onError?.(answer.error);
    else await onSuccess?.(answer.data);
  };
