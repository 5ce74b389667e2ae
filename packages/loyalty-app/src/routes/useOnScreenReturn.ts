import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent, useRef } from 'react';

/** Runs each time the screen comes back to the front, but not when it opens. */
export function useOnScreenReturn(onReturn: () => void): void {
  const wasInFront = useRef(false);
  const show = useEffectEvent(() => {
    if (wasInFront.current) onReturn();
    wasInFront.current = true;
  });
  useFocusEffect(useCallback(() => show(), []));
}
