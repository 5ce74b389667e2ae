import { Button, type ButtonProps } from '@zq-bc/design-system';
import { StyleSheet, View } from 'react-native';

/** The way back and the way on, side by side at a screen's foot. */
export const TwoActions = ({ back, next }: { back: ButtonProps; next: ButtonProps }) => (
  <View style={styles.row}>
    <Button styleType="ghost" {...back} />
    <View style={styles.next}>
      <Button fullWidth {...next} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  next: { flex: 1 },
});
