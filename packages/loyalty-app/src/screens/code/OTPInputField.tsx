import { fieldDescribedBy } from '@zq-bc/design-system';
import { useEffect, useId, useRef, useState } from 'react';
import { Platform, StyleSheet, TextInput, type TextInputInstance, View } from 'react-native';
import { FieldMessage } from '../../kit/FieldMessage';
import { Text } from '../../kit/Text';
import { useThemeContext } from '../../kit/theme';

interface OTPInputFieldProps {
  code: string;
  setCode: (code: string) => void;
  maxLength: number;
  status: 'default' | 'error';
}

/** Takes a one-time code. The cells are a picture: one clear field lies over them all. */
export function OTPInputField({ code, setCode, maxLength, status }: OTPInputFieldProps) {
  const { brands, greys, status: statusColors } = useThemeContext().theme.colorsZolt;
  const [focused, setFocused] = useState(false);
  const input = useRef<TextInputInstance>(null);
  const messageId = useId();
  const isWrong = status === 'error';
  const accessibilityLabel = `Código de ${maxLength} dígitos`;
  const message = isWrong ? 'O código está incorreto' : undefined;

  useEffect(() => {
    if (code.length === maxLength) input.current?.blur();
  }, [code, maxLength]);
  useEffect(() => {
    if (isWrong) input.current?.focus();
  }, [isWrong]);

  const type = (text: string) => {
    const digits = text.replace(/\D/g, '');
    // The first digit after a wrong code begins another one.
    const isNew = isWrong && code && digits.startsWith(code);
    setCode((isNew ? digits.slice(code.length) : digits).slice(0, maxLength));
  };

  const cursor = focused ? Math.min(code.length, maxLength - 1) : -1;
  const restingBorder = isWrong ? statusColors.errorDark : greys.silverGrey;
  return (
    <View style={{ alignSelf: 'center' }}>
      <View>
        <View aria-hidden style={{ flexDirection: 'row' }}>
          {Array.from({ length: maxLength }, (_, index) => (
            <View
              // biome-ignore lint/suspicious/noArrayIndexKey: a digit is its place in the code
              key={index}
              style={[styles.cell, { borderColor: index === cursor ? brands.primary : restingBorder }]}
            >
              <Text bold colorName={isWrong ? 'errorDark' : 'grey5'}>
                {code[index] ?? ' '}
              </Text>
            </View>
          ))}
        </View>
        <TextInput
          ref={input}
          autoFocus
          value={code}
          // The hidden cursor would stay where the cells were touched.
          selection={{ start: code.length, end: code.length }}
          keyboardType="number-pad"
          inputMode="numeric"
          autoComplete="one-time-code"
          textContentType="oneTimeCode"
          caretHidden
          accessibilityLabel={accessibilityLabel}
          aria-invalid={isWrong}
          {...fieldDescribedBy(messageId, message, { accessibilityLabel, value: code })}
          style={styles.field}
          onChangeText={type}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
        />
      </View>
      <FieldMessage id={messageId} message={message} />
    </View>
  );
}

const styles = StyleSheet.create({
  cell: {
    width: 44,
    height: 48,
    marginHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 8,
  },
  // Phones send no touches to what is wholly transparent, so only its text is.
  field: {
    ...StyleSheet.absoluteFill,
    color: 'transparent',
    backgroundColor: 'transparent',
    ...Platform.select({ web: { outlineStyle: 'none' as 'solid' } }),
  },
});
