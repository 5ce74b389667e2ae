import { Wheel, type WheelProps } from '@zq-bc/design-system';
import { useRefInject } from '@zq-bc/ports';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

const ROW = 50;

export interface WheelItem {
  label: string;
  value: string;
}

export interface WheelPickerProps extends Pick<WheelProps, 'style' | 'textStyle'> {
  items?: readonly WheelItem[];
  value?: string;
  onChange: (value: string) => void;
  /** Of the band over the chosen row */
  indicatorStyle?: StyleProp<ViewStyle>;
  /** Of each row */
  textViewStyle?: StyleProp<ViewStyle>;
  accessibilityLabelContainer?: string;
  testIDContainer?: string;
  /** Each row's */
  testIDPicker?: string;
}

/** A wheel of values, with a band over the one that is chosen. */
export function WheelPicker({ items = [], value, onChange, ...look }: WheelPickerProps) {
  const borderColor = useRefInject('Theme').get('colors.globalBrand500');
  return (
    <Wheel
      recedes
      rowHeight={ROW}
      items={items}
      initialIndex={items.findIndex(item => item.value === value)}
      onSelect={index => items[index] && onChange(items[index].value)}
      accessibilityLabel={look.accessibilityLabelContainer}
      testID={look.testIDContainer}
      rowTestID={look.testIDPicker}
      style={look.style}
      rowStyle={look.textViewStyle}
      textStyle={[styles.text, look.textStyle]}
    >
      <View style={[styles.band, { borderColor }, look.indicatorStyle]} />
    </Wheel>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: 18 },
  band: {
    position: 'absolute',
    top: 2 * ROW,
    left: 0,
    right: 0,
    height: ROW,
    borderTopWidth: 1,
    borderBottomWidth: 1,
  },
});
