import { useEffectEvent, useRef } from 'react';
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
    hasOpened.current = true;
    return onReturnOrOnline(() => onReturn());
  });
}
