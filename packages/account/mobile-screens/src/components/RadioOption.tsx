import { Radio } from '@zq-bc/design-system';
import { BrandText } from '@zq-bc/ports';
import { StyleSheet, View } from 'react-native';

interface RadioOptionProps {
  label: string;
  /** Stands below the label. */
  detail?: string | null;
  selected: boolean;
  onPress: () => void;
}

/** A choice with its text, which takes presses too. */
export const RadioOption = ({ label, detail, selected, onPress }: RadioOptionProps) => (
  <View style={styles.option}>
    <Radio
      accessibilityLabel={[label, detail].filter(Boolean).join(', ')}
      selected={selected}
      onPress={onPress}
    />
    <BrandText aria-hidden style={styles.label} onPress={onPress}>
      {detail ? `${label}\n${detail}` : label}
    </BrandText>
  </View>
);

const styles = StyleSheet.create({
  option: { flexDirection: 'row', alignItems: 'center', minHeight: 48, paddingVertical: 8 },
  label: { flexShrink: 1 },
});
