import { fieldNamed } from '@zq-bc/design-system';
import { useEffect, useRef, useState } from 'react';
import { Animated, Platform, StyleSheet, TextInput, type TextInputInstance, View } from 'react-native';
import { textScaling } from '../../kit/Text';
import { ZoltThemeDefault } from '../../kit/ZoltThemeDefault';
import { TOKEN_SIZE } from './environment';
import type { CardStyles } from './styles';
import { useWave } from './useWave';

export const emptyToken: string[] = Array.from({ length: TOKEN_SIZE }, () => '');

interface TokenizerProps {
  styles: CardStyles;
  /** A digit a box */
  value: string[];
  onValueChange: (value: string[]) => void;
  onCompleted: (code: string) => void;
  hasError: boolean;
  isLoading: boolean;
}

/** A row of boxes for the code that came by SMS. */
export function Tokenizer({
  styles,
  value,
  onValueChange,
  onCompleted,
  hasError,
  isLoading,
}: TokenizerProps) {
  const boxes = useRef<(TextInputInstance | null)[]>([]);
  const borderOf = useWave({ isRunning: isLoading, count: TOKEN_SIZE, step: 200, native: false });
  const accent = String(styles.themeAccentColor.color);
  const [focused, setFocused] = useState<number>();
  const resting = String(styles.tokenInputWrapper.backgroundColor);

  const isEmpty = !value.some(Boolean);
  useEffect(() => {
    if (isEmpty && !isLoading) boxes.current[0]?.focus();
  }, [isEmpty, isLoading]);

  const put = (index: number, digit: string) => {
    const next = [...value];
    next[index] = digit;
    onValueChange(next);
    return next;
  };

  const type = (index: number, text: string) => {
    if (!/^\d$/.test(text)) return;
    const next = put(index, text);
    boxes.current[index + 1]?.focus();
    if (next.every(Boolean) && !hasError && !isLoading) onCompleted(next.join(''));
  };

  const erase = (index: number) => {
    if (value[index]) put(index, '');
    else boxes.current[index - 1]?.focus();
  };

  const borderColorOf = (index: number) => {
    if (isLoading) return borderOf(index, [resting, accent]);
    if (index === focused) return accent;
    return hasError ? styles.tokenInputError.borderColor : resting;
  };

  return (
    <View style={layout.row}>
      {emptyToken.map((_, index) => (
        <Animated.View
          // biome-ignore lint/suspicious/noArrayIndexKey: a box is its place in the code
          key={index}
          style={[layout.box, styles.tokenInputWrapper, { borderColor: borderColorOf(index) }]}
        >
          <TextInput
            {...textScaling}
            ref={box => {
              boxes.current[index] = box;
            }}
            value={value[index]}
            maxLength={1}
            keyboardType="number-pad"
            inputMode="numeric"
            returnKeyType={index < TOKEN_SIZE - 1 ? 'next' : 'default'}
            submitBehavior="submit"
            {...fieldNamed(`${index + 1}º número`, { value: value[index] })}
            aria-invalid={hasError}
            editable={!isLoading}
            onFocus={() => setFocused(index)}
            onBlur={() => setFocused(undefined)}
            onChangeText={text => type(index, text)}
            onKeyPress={({ nativeEvent }) => nativeEvent.key === 'Backspace' && erase(index)}
            style={[layout.digit, styles.tokenInput, isLoading && layout.sending]}
          />
        </Animated.View>
      ))}
    </View>
  );
}

const layout = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  box: { width: 38, height: 43, marginHorizontal: 4, borderWidth: 2, borderRadius: 8 },
  digit: {
    flex: 1,
    width: '100%',
    padding: 0,
    textAlign: 'center',
    fontFamily: ZoltThemeDefault.fontsZolt.bold,
    fontSize: 20,
    ...Platform.select({ web: { outlineStyle: 'none' as 'solid' } }),
  },
  sending: { color: 'white', textShadowColor: 'rgba(0, 0, 0, 0.5)', textShadowRadius: 3 },
});
