import { InFrontContext } from '@zq-bc/design-system';
import { type RefObject, use, useEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';
import { focusView } from '~/platform/focusView';

/**
 * For a page's title: phones leave screen readers where the control was that opened the page. One that appears on a covered
 * page waits until that is in front.
 */
export function useTitleFocus(): RefObject<HostInstance | null> {
  const title = useRef<HostInstance>(null);
  const isDue = useRef(true);
  const isInFront = use(InFrontContext);
  useEffect(() => {
    if (!isInFront || !isDue.current) return undefined;
    isDue.current = false;
    return focusView(title.current);
  }, [isInFront]);
  return title;
}
