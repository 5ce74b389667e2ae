import { useEffect, useState } from 'react';

const PAUSE = 500;

/** Whether a term has stayed the same for a while, so that ads are asked for it and not for each of its letters. */
export function useSettledTerm(term: string): boolean {
  const [settled, setSettled] = useState<string>();
  useEffect(() => {
    const timer = setTimeout(setSettled, PAUSE, term);
    return () => clearTimeout(timer);
  }, [term]);
  return settled === term;
}
