import { createContext, use } from 'react';
import { hideFailure } from '../messages/shortMessages';
import { type Run, useTask } from './useTask';

export interface HoldOptions {
  /**
   * The screen goes on taking taps, and may be left: only the button waits. Whatever page is open tells a failure; a success may
   * show only on the one that asked.
   */
  mayLeave?: boolean;
}

/** Keeps the customer on the screen around until what it gives is called. The app lends it. */
export const HoldScreen = createContext<(options?: HoldOptions) => () => void>(() => () => {});

/**
 * Sends one thing at a time, and holds the screen meanwhile: it takes no taps, and only what runs can close it. So whoever
 * sends something hears how it ended.
 */
export function useSubmission(
  options?: HoldOptions,
): [isRunning: boolean, submit: (run: Run) => Promise<void>] {
  const hold = use(HoldScreen);
  const [isRunning, start] = useTask();
  const submit = (run: Run) =>
    start(async () => {
      hideFailure();
      const release = hold(options);
      await run().finally(release);
    });
  return [isRunning, submit];
}
