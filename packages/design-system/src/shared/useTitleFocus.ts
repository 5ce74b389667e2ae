import { type RefObject, use, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { type HostInstance, Platform } from 'react-native';
import { InFrontContext } from './InFrontContext';
import { leadToBody, leadToTitle, type PageName } from './titleFocus';

function useOnce(name: string, lead: typeof leadToBody, find: () => PageName | null): void {
  const said = useRef<string>(undefined);
  const isInFront = use(InFrontContext);
  const begin = useEffectEvent((next: string) => {
    const title = find();
    if (title === null || said.current === next) return undefined;
    return lead(title, () => {
      said.current = next;
    });
  });
  useLayoutEffect(() => (Platform.OS !== 'web' && isInFront ? begin(name) : undefined), [isInFront, name]);
}

/**
 * For a page's title: phones leave screen readers where the control was that opened the page. Once for each title, as soon as its
 * page is in front. Whose title comes late, or changes, names it.
 */
export function useTitleFocus(name = ''): RefObject<HostInstance | null> {
  const title = useRef<HostInstance>(null);
  useOnce(name, leadToTitle, () => title.current);
  return title;
}

/** For what opens, where nothing in it is a title of that kind. */
export function useBodyFocus(): RefObject<HostInstance | null> {
  const body = useRef<HostInstance>(null);
  useOnce('', leadToBody, () => body.current);
  return body;
}

/** For a page that shows no title: readers say this one. */
export const usePageName = (name: string) => useOnce(name, leadToTitle, () => name);
