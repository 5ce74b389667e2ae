import { BrandText } from '@zq-bc/ports';
import { StyleSheet } from 'react-native';
import { Box } from './Box';
import { WheelPicker, type WheelPickerProps } from './WheelPicker';

/** Two wheels side by side, whose values make one. */
export const TwoWheels = ({ wheels: [left, right], sign }: { wheels: [Wheel, Wheel]; sign: string }) => (
  <Box row aCenter gap={8}>
    <WheelPicker style={styles.wheel} {...left} />
    <BrandText isStrong aria-hidden size={20}>
      {sign}
    </BrandText>
    <WheelPicker style={styles.wheel} {...right} />
  </Box>
);

type Wheel = Omit<WheelPickerProps, 'style'>;

const styles = StyleSheet.create({ wheel: { flex: 1 } });
