import { BrandText } from '@zq-bc/ports';
import { StyleSheet, View } from 'react-native';
import { WheelPicker, type WheelPickerProps } from './WheelPicker';

/** Two wheels side by side, whose values make one. */
export const TwoWheels = ({ wheels: [left, right], sign }: { wheels: [Wheel, Wheel]; sign: string }) => (
  <View style={styles.wheels}>
    <WheelPicker style={styles.wheel} {...left} />
    <BrandText isStrong aria-hidden size={20}>
      {sign}
    </BrandText>
    <WheelPicker style={styles.wheel} {...right} />
  </View>
);

type Wheel = Omit<WheelPickerProps, 'style'>;

const styles = StyleSheet.create({
  wheels: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  wheel: { flex: 1 },
});
