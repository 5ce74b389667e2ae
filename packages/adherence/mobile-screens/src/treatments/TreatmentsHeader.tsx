import { Icon } from '@zq-bc/design-system';
import { BrandText, ScreenTitle, useRefInject } from '@zq-bc/ports';
import { StyleSheet } from 'react-native';
import { Box } from '../components/Box';

interface TreatmentsHeaderProps {
  total?: number;
  /** They are what the screen is about. */
  isMain?: boolean;
}

/** Stands above the customer's treatments, with the number of their medicines. */
export function TreatmentsHeader({ total = 0, isMain }: TreatmentsHeaderProps) {
  const Title = isMain ? ScreenTitle : BrandText;
  const color = useRefInject('Theme').get('colors.globalBrand500');
  return (
    <Box gap={8}>
      <Box row aCenter gap={8}>
        {isMain && <Icon symbol="zqicon-pill" size="medium" color={color} />}
        <Title
          role="heading"
          isStrong
          size={18}
          accessibilityLabel={`Meus tratamentos ${total > 0 ? `total de ${total}.` : ''}`}
          testID="rot_maintitle"
        >
          {total > 0 ? `Meus Tratamentos (${total})` : 'Meus Tratamentos'}
        </Title>
      </Box>
      <Box row aCenter gap={8}>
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
      </Box>
    </Box>
  );
}

const styles = StyleSheet.create({ text: { flex: 1 } });
