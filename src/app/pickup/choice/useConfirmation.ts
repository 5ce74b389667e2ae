import { useRef, useState } from 'react';

/** Runs one confirmation at a time, however often its button is pressed, and tells whether it runs. */
export function useConfirmation(confirm: () => Promise<void>): [isConfirming: boolean, start: () => void] {
  const isBusy = useRef(false);
  const [isConfirming, setConfirming] = useState(false);
  const run = async () => {
    if (isBusy.current) return;
    isBusy.current = true;
    setConfirming(true);
    await confirm();
    isBusy.current = false;
    setConfirming(false);
  };
  return [isConfirming, () => void run()];
}
