import { useLayoutEffect, useRef } from 'react';
import { Platform, type TextInputInstance } from 'react-native';
import { cursorInMask } from './mask';
import { followTyping, type MaskRules, maskFor, maskText, typedPart } from './maskRules';

const isBrowser = Platform.OS === 'web';

/**
 * Masks what is typed into an input that shows `shown`. A browser puts the cursor to the end whenever the shown
 * text isn't the typed one, so it is led back to its place.
 */
export function useMaskedText(rules: MaskRules, shown: string) {
  const input = useRef<TextInputInstance>(null);
  const cursor = useRef<number>(null);
  const last = useRef({ typed: shown, shown });

  useLayoutEffect(() => {
    if (cursor.current === null) return;
    const element = input.current as unknown as HTMLInputElement;
    element.setSelectionRange(cursor.current, cursor.current);
    cursor.current = null;
  });

  const mask = (next: string): string => {
    // A text that came from elsewhere counts as typed.
    const before = last.current.shown === shown ? last.current.typed : shown;
    const typed = rules.maskChangeConfig ? followTyping(before, shown, next) : next;
    const masked = maskText(rules, typed);
    last.current = { typed: typedPart(typed, masked), shown: masked };
    const pattern = maskFor(rules, typed);
    const typedAt = isBrowser ? (input.current as unknown as HTMLInputElement)?.selectionStart : null;
    if (pattern && typeof typedAt === 'number' && typedAt < next.length) {
      cursor.current = cursorInMask(next, typedAt, masked, pattern);
    }
    return masked;
  };
  return { input, mask };
}
