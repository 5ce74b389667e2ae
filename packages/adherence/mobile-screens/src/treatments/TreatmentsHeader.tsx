import { Icon } from '@zq-bc/design-system';
import { BrandText, useRefInject } from '@zq-bc/ports';
import { StyleSheet, View } from 'react-native';

/** Stands above the customer's treatments, with the number of their medicines. */
export function TreatmentsHeader({ total = 0, canShowIcon }: { total?: number; canShowIcon?: boolean }) {
  const color = useRefInject('Theme').get('colors.globalBrand500');
  return (
    <View style={styles.header}>
      <View style={styles.line}>
        {canShowIcon && <Icon symbol="zqicon-pill" size="medium" color={color} />}
        <BrandText
          isHeading
          size={18}
          accessibilityLabel={`Meus tratamentos ${total > 0 ? `total de ${total}.` : ''}`}
          testID="rot_maintitle"
        >
          {total > 0 ? `Meus Tratamentos (${total})` : 'Meus Tratamentos'}
        </BrandText>
      </View>
      <View style={styles.line}>
        <Icon symbol="zqicon-coin-outline" size="small" color={color} />
        <BrandText
          size={14}
          style={styles.text}
          accessibilityLabel="Os seus tratamentos ganham pontos zolt."
          testID="rot_text_intro"
        >
          Os seus tratamentos ganham pontos{' '}
          <BrandText isStrong size={14}>
            zolt
          </BrandText>
          .
        </BrandText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flex: 1 },
});
