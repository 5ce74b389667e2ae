import { createContext, use, useEffect } from 'react';

/** Tells what stands around a page the colour on which the page ends; none is white. */
export const PageGroundContext = createContext<(color: string | undefined) => void>(() => {});

/** Has the page's colour go on behind the phone's own buttons. */
export function usePageGround(color: string | undefined): void {
  const setGround = use(PageGroundContext);
  useEffect(() => {
    setGround(color);
    return () => setGround(undefined);
  }, [setGround, color]);
}
