import { Icon } from '@zq-bc/design-system';
import { BrandText, useRefInject } from '@zq-bc/ports';
import { StyleSheet, View } from 'react-native';
import { Box } from './Box';

/** A medicine's name, with what else tells it from others. */
export function MedicineRow({ name, details }: { name: string; details: string[] }) {
  const color = useRefInject('Theme').get('colors.globalBrand500');
  return (
    <Box row aCenter gap={12}>
      <Icon symbol="zqicon-pill" size="large" color={color} />
      <View style={styles.texts}>
        <BrandText isStrong accessibilityLabel={name} testID="txt_nomeMed">
          {name}
        </BrandText>
        {details.filter(Boolean).map(detail => (
          <BrandText key={detail} isQuiet size={14}>
            {detail}
          </BrandText>
        ))}
      </View>
    </Box>
  );
}

const styles = StyleSheet.create({ texts: { flex: 1 } });
