import { fieldDescribedBy } from '@zq-bc/design-system';
import { type Ref, useState } from 'react';
import { Platform, StyleSheet, TextInput, type TextInputInstance, View } from 'react-native';
import { useThemeContext } from '../../kit/theme';
import { EyeButton } from './EyeButton';
import { PINCell } from './PINCell';

interface PINInputProps {
  inputValue: string;
  setInputValue: (value: string) => void;
  maxLength: number;
  /** Called when the last digit has come, */
  onInputValueFilled?: (value: string) => void;
  /** and when one of them, or several, have gone again. */
  onInputValueUnfilled?: (value: string) => void;
  inputRef?: Ref<TextInputInstance>;
  hasError?: boolean;
  isEditable?: boolean;
  /** What the member should know of the PIN, and the id of the text that says so */
  description?: { id: string; text?: string };
}

/** Takes a PIN. The cells are a picture: one clear field lies over them all. */
export function PINInput({
  inputValue,
  setInputValue,
  maxLength,
  onInputValueFilled,
  onInputValueUnfilled,
  inputRef,
  hasError = false,
  isEditable = true,
  description,
}: PINInputProps) {
  const { brands, greys, status } = useThemeContext().theme.colorsZolt;
  const [isShown, setIsShown] = useState(false);
  const color = hasError ? status.error : brands.primaryDark;

  const field = {
    accessibilityLabel: `Senha de ${maxLength} dígitos`,
    value: inputValue,
    secureTextEntry: !isShown,
  };

  const change = (text: string) => {
    const value = text.replace(/\D/g, '');
    if (!isEditable || value.length > maxLength) return;
    setInputValue(value);
    if (value.length === maxLength) onInputValueFilled?.(value);
    else if (inputValue.length === maxLength) onInputValueUnfilled?.(value);
  };

  return (
    <View style={{ flexDirection: 'row' }}>
      <View testID="PINInput-PINInputTouchable">
        <View testID="PINInput-PINInputCharacters" aria-hidden style={{ flexDirection: 'row' }}>
          {Array.from({ length: maxLength }, (_, place) => (
            <PINCell
              // biome-ignore lint/suspicious/noArrayIndexKey: a digit is its place in the PIN
              key={place}
              digit={isShown ? inputValue[place] : undefined}
              color={color}
              dotColor={inputValue[place] ? color : greys.grey3}
              isFocused={!hasError && place === inputValue.length}
            />
          ))}
        </View>
        <TextInput
          ref={inputRef}
          testID="PINInput-PINInputTextInputHidden"
          {...field}
          // The hidden cursor would stay where the cells were touched.
          selection={{ start: inputValue.length, end: inputValue.length }}
          onChangeText={change}
          editable={isEditable}
          maxLength={maxLength}
          keyboardType="number-pad"
          inputMode="numeric"
          autoCorrect={false}
          autoComplete="off"
          importantForAutofill="no"
          caretHidden
          aria-invalid={hasError}
          {...fieldDescribedBy(description?.id ?? '', description?.text, field)}
          style={styles.field}
        />
      </View>
      <EyeButton isShown={isShown} onPress={() => setIsShown(!isShown)} testID="PINInput-PINInputEye" />
    </View>
  );
}

const styles = StyleSheet.create({
  // Phones send no touches to what is wholly transparent, so only its text is.
  field: {
    ...StyleSheet.absoluteFill,
    color: 'transparent',
    backgroundColor: 'transparent',
    ...Platform.select({ web: { outlineStyle: 'none' as 'solid' } }),
  },
});
