import { InDoubtError, NoConnectionError } from '@zq-bc/ports';

/** Whether a failure is what the back end said. An outage says nothing about a code. */
export const isAnswer = (failure: unknown): boolean =>
  !(failure instanceof InDoubtError || failure instanceof NoConnectionError);
