import { StyleSheet, View } from 'react-native';
import { Text } from '../../kit/Text';
import { useThemeContext, ValuePx } from '../../kit/theme';

interface PINCellProps {
  digit?: string;
  /** Draws a dot where there is no digit to show. */
  dotColor?: string;
  color?: string;
  isFocused?: boolean;
  testID?: string;
}

/** One place of a PIN. */
export function PINCell({ digit, dotColor, color, isFocused = false, testID }: PINCellProps) {
  const { brands, greys } = useThemeContext().theme.colorsZolt;
  const dot = { ...styles.dot, backgroundColor: dotColor };
  return (
    <View
      testID={testID}
      style={[
        styles.cell,
        { backgroundColor: greys.grey1, borderColor: isFocused ? brands.primary : greys.grey1 },
      ]}
    >
      {digit ? (
        <Text type="h2" style={{ color: color ?? brands.primaryDark }}>
          {digit}
        </Text>
      ) : (
        dotColor && <View style={dot} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  cell: {
    width: ValuePx(48),
    height: ValuePx(48),
    marginRight: ValuePx(8),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: ValuePx(16),
  },
  dot: { width: ValuePx(14), height: ValuePx(14), borderRadius: ValuePx(7) },
});
