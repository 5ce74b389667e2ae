import { Icon } from '@zq-bc/design-system';
import { StyleSheet, View } from 'react-native';
import { ClubText } from './ClubText';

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
      <ClubText look="strong">{title}</ClubText>
      {description && <ClubText look="quiet">{description}</ClubText>}
    </View>
  </View>
);

const styles = StyleSheet.create({
  benefit: { flexDirection: 'row', gap: 16 },
  texts: { flex: 1 },
});
