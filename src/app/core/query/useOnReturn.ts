import { useEffect, useEffectEvent, useRef } from 'react';
import { onReturnOrOnline } from '../graphql';
import { useVisitEffect } from '../page';

/**
 * Does something each time the customer comes back to this page: from another one, from outside the app, or with a
 * connection again. What the page opens with is its own affair.
 */
export function useOnReturn(handle: () => unknown): void {
  const onReturn = useEffectEvent(handle);
  const hasOpened = useRef(false);

  useVisitEffect(() => {
    if (hasOpened.current) onReturn();
    return onReturnOrOnline(() => onReturn());
  });
  // Also of a page that has begun anew beneath another one.
  useEffect(() => {
    hasOpened.current = true;
  }, []);
}
