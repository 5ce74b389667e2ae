import { CustomerError } from '@zq-bc/ports';

/** For `catch`: tells customers of one kind of failure in these words, and passes on every other. */
export const reword =
  (Kind: new () => Error, message: string) =>
  (error: unknown): never => {
    throw error instanceof Kind ? new CustomerError(message) : error;
  };
