import { Wheel, type WheelProps } from '@zq-bc/design-system';
import { useRefInject } from '@zq-bc/ports';
import { StyleSheet, View } from 'react-native';

const ROW = 50;

export interface WheelItem {
  label: string;
  value: string;
}

export interface WheelPickerProps
  extends Pick<WheelProps, 'accessibilityLabel' | 'testID' | 'rowTestID' | 'style'> {
  items: readonly WheelItem[];
  value?: string;
  onChange: (value: string) => void;
}

/** A wheel of values, with a band over the one that is chosen. */
export function WheelPicker({ items, value, onChange, ...wheel }: WheelPickerProps) {
  const borderColor = useRefInject('Theme').get('colors.globalBrand500');
  return (
    <Wheel
      recedes
      rowHeight={ROW}
      items={items}
      initialIndex={items.findIndex(item => item.value === value)}
      onSelect={index => items[index] && onChange(items[index].value)}
      textStyle={styles.text}
      {...wheel}
    >
      <View style={[styles.band, { borderColor }]} />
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
