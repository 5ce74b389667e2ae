import { useRef, useState } from 'react';

type Run = () => Promise<unknown>;

/** Runs one thing at a time: a second tap or Enter meanwhile does nothing. */
export function useSubmission(): [isRunning: boolean, submit: (run: Run) => Promise<void>] {
  const [isRunning, setRunning] = useState(false);
  const hasBegun = useRef(false);
  const submit = async (run: Run) => {
    if (hasBegun.current) return;
    hasBegun.current = true;
    setRunning(true);
    await run().finally(() => {
      hasBegun.current = false;
      setRunning(false);
    });
  };
  return [isRunning, submit];
}
