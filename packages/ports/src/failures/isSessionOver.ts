import { causesOf } from './causesOf';
import { SessionEndedError } from './errors';

/** Whether something wasn't done because the session has ended. Then there is nothing to say of it. */
export const isSessionOver = (error: unknown): boolean =>
  causesOf(error).some(cause => cause instanceof SessionEndedError);
