import { Radio } from '@zq-bc/design-system';
import { StyleSheet, View } from 'react-native';
import { SubscriptionText } from './SubscriptionText';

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
    <SubscriptionText look="heading">{title}</SubscriptionText>
    {options.map(({ value, label, detail }) => (
      <View key={value} style={styles.option}>
        <Radio
          accessibilityLabel={detail ? `${label}, ${detail}` : label}
          selected={value === chosen}
          disabled={isDisabled}
          onPress={() => onChange(value)}
        />
        <SubscriptionText style={styles.label} onPress={isDisabled ? undefined : () => onChange(value)}>
          {label}
        </SubscriptionText>
        {detail && <SubscriptionText look="quiet">{detail}</SubscriptionText>}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  option: { flexDirection: 'row', alignItems: 'center', minHeight: 48 },
  label: { flex: 1 },
});
