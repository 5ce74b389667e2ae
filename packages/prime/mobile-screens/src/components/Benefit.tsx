import { Icon } from '@zq-bc/design-system';
import { BrandText } from '@zq-bc/ports';
import { StyleSheet, View } from 'react-native';

interface BenefitProps {
  icon: string;
  title: string;
  description?: string;
}

/** Something that the club gives. */
export const Benefit = ({ icon, title, description }: BenefitProps) => (
  <View style={styles.benefit}>
    <Icon symbol={icon} size="large" colorName="colorBrand500" />
    <View style={styles.texts}>
      <BrandText isStrong>{title}</BrandText>
      {description && (
        <BrandText isQuiet size={14}>
          {description}
        </BrandText>
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  benefit: { flexDirection: 'row', gap: 16 },
  texts: { flex: 1 },
});
