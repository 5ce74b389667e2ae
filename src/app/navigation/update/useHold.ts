import { useEffect, useEffectEvent } from 'react';
import { useClosePage } from '~/app/core/navigation';
import { onBackButton } from '~/platform/backButton';

/** Nobody leaves the page while `isHeld`, and it closes by itself once that is over. */
export function useHold(isHeld: boolean): void {
  const close = useClosePage();
  const leave = useEffectEvent(() => void close());
  useEffect(() => (isHeld ? onBackButton(() => true) : leave()), [isHeld]);
}
