import { Icon } from '@zq-bc/design-system';
import { BrandText, useRefInject } from '@zq-bc/ports';
import { StyleSheet, View } from 'react-native';

interface InformationRowProps {
  icon: string;
  text: string;
  accessibilityLabel?: string;
  testID?: string;
}

/** A text beside its badge. */
export function InformationRow({ icon, text, ...access }: InformationRowProps) {
  const theme = useRefInject('Theme');
  return (
    <View style={styles.row}>
      <View style={[styles.badge, { backgroundColor: theme.get('colors.globalBrand100') }]}>
        <Icon symbol={icon} size="medium" color={theme.get('colors.globalBrand500')} />
      </View>
      <BrandText style={styles.text} {...access}>
        {text}
      </BrandText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  badge: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  text: { flex: 1 },
});
