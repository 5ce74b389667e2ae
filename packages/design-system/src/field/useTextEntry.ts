import { useState } from 'react';
import type { TextInputProps } from 'react-native';
import { useDrivenValue } from '../shared/useDrivenValue';

type Given = Pick<TextInputProps, 'value' | 'onChangeText' | 'onFocus' | 'onBlur'> & { initialValue: string };

/** A text that its caller drives or the field keeps, and whether the field has the focus. */
export function useTextEntry({ value, initialValue, onChangeText, onFocus, onBlur }: Given) {
  const [text, setText] = useDrivenValue(value, initialValue);
  const [focused, setFocused] = useState(false);
  const entry = {
    value: text,
    onChangeText: (next: string) => {
      setText(next);
      onChangeText?.(next);
    },
    onFocus: event => {
      setFocused(true);
      onFocus?.(event);
    },
    onBlur: event => {
      setFocused(false);
      onBlur?.(event);
    },
  } satisfies TextInputProps;
  return { text, focused, entry };
}
