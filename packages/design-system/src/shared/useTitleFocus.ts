import { type RefObject, use, useLayoutEffect, useRef } from 'react';
import { type HostInstance, Platform } from 'react-native';
import { InFrontContext } from './InFrontContext';
import { leadToTitle } from './titleFocus';

/**
 * For a page's title: phones leave screen readers where the control was that opened the page. Once for each title, as soon as its
 * page is in front. Whose title comes late, or changes, names it.
 */
export function useTitleFocus(name = ''): RefObject<HostInstance | null> {
  const title = useRef<HostInstance>(null);
  const said = useRef<string>(undefined);
  const isInFront = use(InFrontContext);
  useLayoutEffect(() => {
    if (Platform.OS === 'web' || !title.current || !isInFront || said.current === name) return undefined;
    return leadToTitle(title.current, () => {
      said.current = name;
    });
  }, [isInFront, name]);
  return title;
}
