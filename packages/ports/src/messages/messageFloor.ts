import { createContext, use, useEffect } from 'react';

/** Tells what stands around a page how high the bar is that the page has fixed at its foot. */
export const MessageFloorContext = createContext<(height: number) => void>(() => {});

/** Keeps the page's messages above a bar of that height. */
export function useMessageFloor(height: number): void {
  const setFloor = use(MessageFloorContext);
  useEffect(() => {
    setFloor(height);
    return () => setFloor(0);
  }, [setFloor, height]);
}
