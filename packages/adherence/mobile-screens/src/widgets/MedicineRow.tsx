import { Icon } from '@zq-bc/design-system';
import { BrandText, useRefInject } from '@zq-bc/ports';
import { StyleSheet, View } from 'react-native';

/** A medicine's name, with what else tells it from others. */
export function MedicineRow({ name, details }: { name: string; details: string[] }) {
  const color = useRefInject('Theme').get('colors.globalBrand500');
  return (
    <View style={styles.row}>
      <Icon symbol="zqicon-pill" size="large" color={color} />
      <View style={styles.texts}>
        <BrandText isStrong testID="txt_nomeMed">
          {name}
        </BrandText>
        {details.filter(Boolean).map(detail => (
          <BrandText key={detail} isQuiet size={14}>
            {detail}
          </BrandText>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1 },
});
