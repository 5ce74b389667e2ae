import { use, useEffect, useEffectEvent, useRef } from 'react';
import { AccessibilityInfo, Platform, type ViewProps } from 'react-native';
import { InFrontContext } from './InFrontContext';

/** For the view that holds the text: browsers say what appears or changes there, while phones are told by the hook. */
export type LiveRegion = Pick<ViewProps, 'role' | 'aria-live'>;

const appearing: LiveRegion = { role: 'alert' };
const changing: LiveRegion = Platform.OS === 'web' ? { 'aria-live': 'polite' } : {};

/** Covered pages keep quiet. */
function useSpoken(text: string | undefined, known?: string): void {
  const isInFront = use(InFrontContext);
  const last = useRef(known);
  const say = useEffectEvent((next?: string) => {
    if (next && next !== last.current && isInFront) AccessibilityInfo.announceForAccessibility(next);
    last.current = next;
  });
  useEffect(() => say(text), [text]);
}

/** Has screen readers say a text that appears by itself, such as what went wrong. */
export function useAnnouncement(text?: string): LiveRegion {
  useSpoken(text);
  return appearing;
}

/** Has screen readers say what becomes of a text that was there before, such as a count. */
export function useChangeAnnouncement(text?: string): LiveRegion {
  useSpoken(text, text);
  return changing;
}
