import { Button, type ButtonProps, useLargeText } from '@zq-bc/design-system';
import { StyleSheet, View } from 'react-native';

/** The way back and the way on, side by side at a screen's foot unless large letters need the whole width. */
export function TwoActions({ back, next }: { back: ButtonProps; next: ButtonProps }) {
  const isLarge = useLargeText();
  return (
    <View style={isLarge ? styles.column : styles.row}>
      <Button fullWidth={isLarge} styleType="ghost" {...back} />
      <View style={!isLarge && styles.next}>
        <Button fullWidth {...next} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  column: { gap: 8 },
  next: { flex: 1 },
});
