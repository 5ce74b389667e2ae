import { InFrontContext } from '@zq-bc/design-system';
import { use, useEffect, useEffectEvent } from 'react';
import { onBackButton } from '~/platform/backButton';

/** The back button closes an open overlay and goes no further. Beneath another page it is that page's. */
export function useCloseOnBack(isOpen: boolean, onClose: () => void): void {
  const isAsked = use(InFrontContext) && isOpen;
  const close = useEffectEvent(onClose);
  useEffect(() => {
    if (!isAsked) return;
    return onBackButton(() => {
      close();
      return true;
    });
  }, [isAsked]);
}
