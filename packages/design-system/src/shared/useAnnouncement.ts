import { use, useEffect, useEffectEvent, useRef } from 'react';
import { AccessibilityInfo, Platform, type ViewProps } from 'react-native';
import { InFrontContext } from './InFrontContext';

/** For the view that holds the text: browsers say what appears or changes there, while phones are told by the hook. */
export type LiveRegion = Pick<ViewProps, 'role' | 'aria-live'>;

const appearing: LiveRegion = { role: 'alert' };
const changing: LiveRegion = Platform.OS === 'web' ? { 'aria-live': 'polite' } : {};

const AT_ONCE = 300;
let last = { text: '', time: 0 };

/** Two places of a page may show the same, such as a quantity in its content and in the bar below. */
function announce(text: string): void {
  const time = Date.now();
  if (text !== last.text || time - last.time > AT_ONCE) AccessibilityInfo.announceForAccessibility(text);
  last = { text, time };
}

/** Covered pages keep quiet. */
function useSpoken(text: string | undefined, known?: string): void {
  const isInFront = use(InFrontContext);
  const before = useRef(known);
  const say = useEffectEvent((next?: string) => {
    if (next && next !== before.current && isInFront) announce(next);
    before.current = next;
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
