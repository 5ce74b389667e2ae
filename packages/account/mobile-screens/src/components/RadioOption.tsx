import { Radio } from '@zq-bc/design-system';
import { useRefInject } from '@zq-bc/ports';
import { StyleSheet, Text, View } from 'react-native';

interface RadioOptionProps {
  label: string;
  /** Stands below the label. */
  detail?: string | null;
  selected: boolean;
  onPress: () => void;
}

/** A choice with its text, which takes presses too. */
export function RadioOption({ label, detail, selected, onPress }: RadioOptionProps) {
  const theme = useRefInject('Theme');
  const text = { color: theme.get('colors.globalContent900'), fontFamily: theme.get('fontFamily.openSans') };
  return (
    <View style={styles.option}>
      <Radio accessibilityLabel={label} selected={selected} onPress={onPress} />
      <Text style={[styles.label, text]} onPress={onPress}>
        {detail ? `${label}\n${detail}` : label}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  option: { flexDirection: 'row', alignItems: 'center', minHeight: 48, paddingVertical: 8 },
  label: { flexShrink: 1, fontSize: 16, lineHeight: 24 },
});
