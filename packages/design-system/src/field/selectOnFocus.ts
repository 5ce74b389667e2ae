import { Platform, type TextInputProps } from 'react-native';

type OnFocus = TextInputProps['onFocus'];

/**
 * Properties of a field whose text is selected once it has the focus, so that typing replaces it. In browsers the toolkit's
 * own way selects a moment too late, and what was typed meanwhile is lost.
 */
export const selectOnFocus = (onFocus?: OnFocus): Pick<TextInputProps, 'onFocus' | 'selectTextOnFocus'> =>
  Platform.OS === 'web'
    ? {
        onFocus(event) {
          (event.target as unknown as HTMLInputElement).select();
          onFocus?.(event);
        },
      }
    : { selectTextOnFocus: true, onFocus };
