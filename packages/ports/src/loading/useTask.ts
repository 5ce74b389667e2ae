import { useRef, useState } from 'react';

export type Run = () => Promise<unknown>;

/** Runs one thing at a time: a second tap or Enter meanwhile does nothing. What sends a change is a `useSubmission`. */
export function useTask(): [isRunning: boolean, start: (run: Run) => Promise<void>] {
  const [isRunning, setRunning] = useState(false);
  const hasBegun = useRef(false);
  const start = async (run: Run) => {
    if (hasBegun.current) return;
    hasBegun.current = true;
    setRunning(true);
    await run().finally(() => {
      hasBegun.current = false;
      setRunning(false);
    });
  };
  return [isRunning, start];
}
