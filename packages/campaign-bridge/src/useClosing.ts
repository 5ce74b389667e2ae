import { useEffect, useEffectEvent } from 'react';

/** Tells the kit that a campaign's content has gone. */
export function useClosing(close: () => void): void {
  const closeLast = useEffectEvent(close);
  useEffect(() => () => closeLast(), []);
}
