import { useEffect, useEffectEvent } from 'react';
import { onBackButton } from '~/platform/backButton';

/** The back button closes an open overlay and goes no further. */
export function useCloseOnBack(isOpen: boolean, onClose: () => void): void {
  const close = useEffectEvent(onClose);
  useEffect(() => {
    if (!isOpen) return;
    return onBackButton(() => {
      close();
      return true;
    });
  }, [isOpen]);
}
