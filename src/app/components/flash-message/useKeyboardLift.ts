import { useKeyboardTop } from '@zq-bc/design-system';
import { type ComponentRef, type RefObject, useCallback, useEffect, useState } from 'react';
import type { View } from 'react-native';

/** How far a view anchored to its page's bottom edge must rise to rest on the keyboard; 0 without a keyboard. */
export function useKeyboardLift(view: RefObject<ComponentRef<typeof View> | null>, offset: number) {
  const keyboardTop = useKeyboardTop();
  const [lift, setLift] = useState(0);
  const applied = lift || offset;

  const measure = useCallback(() => {
    if (keyboardTop === Number.POSITIVE_INFINITY) return setLift(0);
    view.current?.measureInWindow((_x, y, _width, height) => {
      setLift(Math.max(0, y + height + applied - keyboardTop));
    });
  }, [keyboardTop, view, applied]);

  useEffect(measure, [measure]);
  return { bottom: applied, onLayout: measure };
}
