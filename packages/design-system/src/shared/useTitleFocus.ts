import { type RefObject, use, useEffect, useRef } from 'react';
import { AccessibilityInfo, type HostInstance, Platform } from 'react-native';
import { InFrontContext } from './InFrontContext';

/** Android's readers go only to what is in sight; iPhones give the focus back to what had it before a window. */
const ARRIVAL = Platform.OS === 'ios' ? 700 : 500;

let onItsWay: ReturnType<typeof setTimeout> | undefined;

/** The last title to appear wins. */
function leadTo(title: HostInstance, done: () => void): () => void {
  clearTimeout(onItsWay);
  const timer = setTimeout(() => {
    done();
    AccessibilityInfo.sendAccessibilityEvent(title, 'focus');
  }, ARRIVAL);
  onItsWay = timer;
  return () => clearTimeout(timer);
}

/**
 * For a page's title: phones leave screen readers where the control was that opened the page. Once for each title, as soon as its
 * page is in front. Whose title comes late, or changes, names it.
 */
export function useTitleFocus(name = ''): RefObject<HostInstance | null> {
  const title = useRef<HostInstance>(null);
  const said = useRef<string>(undefined);
  const isInFront = use(InFrontContext);
  useEffect(() => {
    if (Platform.OS === 'web' || !title.current || !isInFront || said.current === name) return undefined;
    return leadTo(title.current, () => {
      said.current = name;
    });
  }, [isInFront, name]);
  return title;
}
