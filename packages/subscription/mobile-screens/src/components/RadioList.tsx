import { Radio } from '@zq-bc/design-system';
import { BrandText } from '@zq-bc/ports';
import { StyleSheet, View } from 'react-native';

interface RadioListProps {
  title: string;
  options: readonly { value: number; label: string; detail?: string }[];
  chosen?: number;
  isDisabled?: boolean;
  onChange: (value: number) => void;
}

/** One of a few; the texts take presses too. */
export const RadioList = ({ title, options, chosen, isDisabled = false, onChange }: RadioListProps) => (
  <View role="radiogroup" accessibilityLabel={title}>
    <BrandText isHeading>{title}</BrandText>
    {options.map(({ value, label, detail }) => (
      <View key={value} style={styles.option}>
        <Radio
          accessibilityLabel={detail ? `${label}, ${detail}` : label}
          selected={value === chosen}
          disabled={isDisabled}
          onPress={() => onChange(value)}
        />
        <BrandText aria-hidden style={styles.label} onPress={isDisabled ? undefined : () => onChange(value)}>
          {label}
        </BrandText>
        {detail && (
          <BrandText isQuiet size={14}>
            {detail}
          </BrandText>
        )}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  option: { flexDirection: 'row', alignItems: 'center', minHeight: 48 },
  label: { flex: 1 },
});
