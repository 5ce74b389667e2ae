import { use, useEffect, useEffectEvent, useRef } from 'react';
import { AccessibilityInfo, Platform, type ViewProps } from 'react-native';
import { InFrontContext } from './InFrontContext';
import { sayAfterTitle } from './titlesOnTheirWay';

/** For the view that holds the text: browsers say what appears or changes there, while phones are told by the hook. */
export type LiveRegion = Pick<ViewProps, 'role' | 'aria-live'>;

const appearing: LiveRegion = { role: 'alert' };
const isBrowser = Platform.OS === 'web';
const changing: LiveRegion = isBrowser ? { 'aria-live': 'polite' } : {};

const AT_ONCE = 300;
let last = { text: '', time: 0 };

/** Two places of a page may show the same, such as a quantity in its content and in the bar below. */
function announce(text: string): void {
  if (isBrowser) return;
  const time = Date.now();
  // A form may have several errors, and an iPhone would break off each for the next.
  if (text !== last.text || time - last.time > AT_ONCE) {
    const { announceForAccessibilityWithOptions: say } = AccessibilityInfo;
    sayAfterTitle(() => say(text, { queue: true }));
  }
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
