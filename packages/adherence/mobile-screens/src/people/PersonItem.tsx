import { Button } from '@zq-bc/design-system';
import { BrandText, useRefInject } from '@zq-bc/ports';
import type { CareInfo } from '@zq-bc-adherence/business-impl/contracts';
import { StyleSheet, View } from 'react-native';
import { Box } from '../components/Box';
import { SharedCares } from './SharedCares';

interface PersonItemProps {
  /** What the person is to the customer. */
  part: 'Cuidador' | 'Paciente';
  name: string;
  cares: readonly CareInfo[];
  /** A medicine was pressed. */
  handlePress: () => void;
  handleInfo: () => void;
}

/** Somebody whom the customer supports or is supported by, with the medicines that they share. */
export function PersonItem({ part, name, cares, handlePress, handleInfo }: PersonItemProps) {
  const backgroundColor = useRefInject('Theme').get('colors.globalBackground200');
  return (
    <View style={[styles.card, { backgroundColor }]}>
      <Box row aCenter gap={8}>
        <BrandText
          isHeading
          style={styles.name}
          accessibilityLabel={`${part} ${name}`}
          testID={`rot_txt_${name}`}
        >
          {name}
        </BrandText>
        <Button
          size="small"
          styleType="black-icon-only"
          iconName="zqicon-info-circle"
          accessibilityLabel="Descadastrar cuidador."
          testID="rot_btn_info"
          onPress={handleInfo}
        />
      </Box>
      <SharedCares cares={cares} onPress={handlePress} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16, padding: 16, borderRadius: 8 },
  name: { flex: 1 },
});
