import { applyMask, cursorInMask } from '@zq-bc/design-system';
import { useLayoutEffect, useRef } from 'react';
import { Platform } from 'react-native';
import type { TextInputRef } from '../form/formTypes';
import { leaveMask, type MaskRules, maskFor } from './maskFor';

const isBrowser = Platform.OS === 'web';

/**
 * Masks what is typed into an input that shows `shown`. A browser puts the cursor to the end whenever the shown
 * text isn't the typed one, so it is led back to its place.
 */
export function useMaskedText(rules: MaskRules, shown: string) {
  const input = useRef<TextInputRef>(null);
  const cursor = useRef<number>(null);

  useLayoutEffect(() => {
    if (cursor.current === null) return;
    const element = input.current as unknown as HTMLInputElement;
    element.setSelectionRange(cursor.current, cursor.current);
    cursor.current = null;
  });

  const mask = (typed: string): string => {
    const text = leaveMask(rules, typed, shown);
    const pattern = maskFor(rules, text);
    if (!pattern) return text;
    const masked = applyMask(text, pattern);
    const typedAt = isBrowser ? (input.current as unknown as HTMLInputElement)?.selectionStart : null;
    if (typeof typedAt === 'number' && typedAt < typed.length) {
      cursor.current = cursorInMask(text, typedAt, masked, pattern);
    }
    return masked;
  };
  return { input, mask };
}
