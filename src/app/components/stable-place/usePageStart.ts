import { useEffect, useState } from 'react';

/** Nobody waits longer for what may stand above the rest. */
const PATIENCE = 1500;

/** Whether a page still waits for what stands at its top, which would else push down what the customer is about to tap. */
export function usePageStart(isTopKnown: boolean, patience = PATIENCE): boolean {
  const [isOver, setOver] = useState(isTopKnown);
  // Afterwards, so that what is known has taken its place.
  useEffect(() => {
    if (isTopKnown) setOver(true);
  }, [isTopKnown]);
  useEffect(() => {
    const timer = setTimeout(setOver, patience, true);
    return () => clearTimeout(timer);
  }, [patience]);
  return !isOver;
}
