import { Animate, fieldNamed } from '@zq-bc/design-system';
import { useEffect, useRef, useState } from 'react';
import { Animated, Platform, StyleSheet, TextInput, type TextInputInstance, View } from 'react-native';
import { Code, type CodeColors } from './Code';

const usualColors: CodeColors = ['rgba(243,88,67,1)', 'rgba(235, 235, 235, 1)', 'rgba(20, 20, 20, 1)'];

interface InputOtpProps {
  /** How many digits the code has. */
  size?: number;
  /** Told the digits typed so far. */
  onChange: (code: string) => void;
  /** Each time that the code turns out wrong, the row shakes. */
  error?: boolean;
  colorsInputAnimate?: CodeColors;
  onFocus?: () => void;
  /** Also when the code is complete. */
  onBlur?: () => void;
}

const SHAKE: [to: number, duration: number][] = [
  [-10, 50],
  [10, 80],
  [-10, 80],
  [10, 80],
  [0, 50],
];

function useShake(isDue: boolean): Animated.Value {
  const [offset] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!isDue) return;
    const useNativeDriver = Platform.OS !== 'web';
    const legs = SHAKE.map(([toValue, duration]) =>
      Animate.timing(offset, { toValue, duration, useNativeDriver }),
    );
    Animated.sequence(legs).start();
  }, [isDue, offset]);
  return offset;
}

/** Takes a one-time code. The boxes are a picture: one clear field lies over them all. */
export function InputOtp({
  size = 5,
  onChange,
  error = false,
  colorsInputAnimate = usualColors,
  onFocus,
  onBlur,
}: InputOtpProps) {
  const [code, setCode] = useState('');
  const [isInputFocused, setFocused] = useState(false);
  const input = useRef<TextInputInstance>(null);
  const translateX = useShake(error);

  const change = (text: string) => {
    const digits = text.slice(0, size).replace(/\D/g, '');
    setCode(digits);
    onChange(digits);
    if (digits.length === size) input.current?.blur();
  };
  const focus = (isFocused: boolean) => {
    setFocused(isFocused);
    (isFocused ? onFocus : onBlur)?.();
  };
  return (
    <Animated.View style={[styles.row, { transform: [{ translateX }] }]}>
      <View aria-hidden style={styles.boxes}>
        {Array.from({ length: size }, (_, index) => (
          <Code
            // biome-ignore lint/suspicious/noArrayIndexKey: a digit is its place in the code
            key={index}
            index={index}
            code={code}
            isInputFocused={isInputFocused}
            error={error}
            colors={colorsInputAnimate}
          />
        ))}
      </View>
      <TextInput
        ref={input}
        value={code}
        // The hidden cursor would stay where the boxes were touched.
        selection={{ start: code.length, end: code.length }}
        maxLength={size}
        keyboardType="number-pad"
        inputMode="numeric"
        autoComplete="one-time-code"
        textContentType="oneTimeCode"
        caretHidden
        {...fieldNamed(`Código de ${size} números`, { value: code })}
        aria-invalid={error}
        style={styles.field}
        onChangeText={change}
        onFocus={() => focus(true)}
        onBlur={() => focus(false)}
      />
    </Animated.View>
  );
}

/** The cursor shows the focus; the browser's own line is only known to browsers. */
const noOutline = Platform.select({ web: { outlineStyle: 'none' as 'solid' } });

const styles = StyleSheet.create({
  row: { alignSelf: 'center' },
  boxes: { flexDirection: 'row', gap: 8 },
  // Phones send no touches to what is wholly transparent, so only its text is.
  field: {
    ...StyleSheet.absoluteFill,
    color: 'transparent',
    backgroundColor: 'transparent',
    ...noOutline,
  },
});
