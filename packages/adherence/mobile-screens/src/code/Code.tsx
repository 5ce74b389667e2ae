import { blend, useLevel } from '@zq-bc/design-system';
import { useRefInject } from '@zq-bc/ports';
import { Animated, StyleSheet, Text } from 'react-native';
import { FakeCursor } from './FakeCursor';

/** Of a wrong code, of a box without its digit, and of one with it or next to be filled. */
export type CodeColors = [error: string, empty: string, filled: string];

interface CodeProps {
  /** All of it, as typed so far. */
  code: string;
  /** Which of its digits the box shows. */
  index: number;
  isInputFocused: boolean;
  error: boolean;
  colors: CodeColors;
}

/** The box of one digit. */
export function Code({ code, index, isInputFocused, error, colors }: CodeProps) {
  const fontFamily = useRefInject('Theme').get('fontFamily.openSans');
  const isFilled = index < code.length;
  const isNext = isInputFocused && index === code.length;
  const isActive = isFilled || (isNext && code !== '');
  const level = useLevel(error ? -1 : Number(isActive));
  const [wrong, empty, filled] = colors;
  const color = error ? wrong : isFilled ? filled : empty;
  return (
    <Animated.View style={[styles.box, { borderColor: blend(level, colors) }]}>
      {isNext ? (
        <FakeCursor color={filled} />
      ) : (
        <Text style={[styles.digit, { fontFamily, color }]}>{code[index] ?? '0'}</Text>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  box: {
    width: 46,
    height: 58,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    backgroundColor: 'white',
  },
  digit: { fontSize: 20, fontWeight: '700' },
});
