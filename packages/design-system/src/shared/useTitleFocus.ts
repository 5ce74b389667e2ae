import { type RefObject, use, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { type HostInstance, Platform } from 'react-native';
import { InFrontContext } from './InFrontContext';
import { leadToTitle, type Title } from './titlesOnTheirWay';

/** Once for each text, as soon as its page is in front. */
function useTitle(text: string, find: Title['find'], isWeak?: boolean): void {
  const said = useRef<string>(undefined);
  const isInFront = use(InFrontContext);
  const begin = useEffectEvent((next: string) => {
    if (find() === null || said.current === next) return undefined;
    const onSaid = () => {
      said.current = next;
    };
    return leadToTitle({ find, isWeak, onSaid });
  });
  useLayoutEffect(() => (Platform.OS !== 'web' && isInFront ? begin(text) : undefined), [isInFront, text]);
}

/**
 * For the title of a page, a step, a window or a result: phones leave screen readers where the control was that opened it. Whose
 * title comes late, or changes, gives its text. A weak one is read where there is no other.
 */
export function useTitleFocus(text = '', isWeak?: boolean): RefObject<HostInstance | null> {
  const title = useRef<HostInstance>(null);
  useTitle(text, () => title.current, isWeak);
  return title;
}

/** For a page that shows no title: readers say this one. */
export const usePageName = (name = '', isWeak?: boolean) => useTitle(name, () => name || null, isWeak);

/** For what stands in a page's place until it is drawn: announcements wait for the title that comes then. */
export function useTitleToCome(): void {
  const isInFront = use(InFrontContext);
  useLayoutEffect(() => {
    if (Platform.OS === 'web' || !isInFront) return undefined;
    return leadToTitle({ find: () => null, isToCome: true, onSaid: () => {} });
  }, [isInFront]);
}
