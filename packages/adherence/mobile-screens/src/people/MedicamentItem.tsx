import { Icon } from '@zq-bc/design-system';
import { BrandText, useNow, useRefInject } from '@zq-bc/ports';
import type { CareMedicationInfo } from '@zq-bc-adherence/business-impl/contracts';
import { Pressable, StyleSheet } from 'react-native';
import { Box } from '../components/Box';
import { dayText } from '../components/DatePickerField';
import { daysUntil } from './wholeDays';

function Repurchase({ day, daysLeft }: { day: string; daysLeft: number }) {
  const [year, month, date] = day.split('-');
  const wait = `Faltam ${daysLeft} dias para`;
  return (
    <>
      <Box row aCenter gap={8} testID="rot_text_recompra">
        <BrandText size={14} color="colors.globalBrand500" style={styles.fill}>
          Recomprar em
        </BrandText>
        <BrandText
          isStrong
          size={14}
          color="colors.globalBrand500"
          accessibilityLabel={`Recomprar em ${date} de ${month} de ${year}.\n${wait} comprar`}
        >
          {dayText(day)}
        </BrandText>
      </Box>
      <BrandText isQuiet size={14}>{`${wait} recomprar`}</BrandText>
    </>
  );
}

interface MedicamentItemProps {
  medicament: CareMedicationInfo;
  handlePress?: () => void;
}

/** A shared medicine, and when it is to be bought again. */
export function MedicamentItem({ medicament, handlePress }: MedicamentItemProps) {
  const theme = useRefInject('Theme');
  const { repurchase_date: day, medication_info: medicine } = medicament;
  const name = medicine.medication_name;
  const daysLeft = useNow(() => (day ? daysUntil(day) : undefined));
  const label = [name, medicine.dosage, daysLeft].filter(part => part !== '' && part != null);
  return (
    <Pressable
      testID="ID_card_tratamento"
      role={handlePress && 'button'}
      accessible
      accessibilityLabel={label.join(' ')}
      disabled={!handlePress}
      style={[styles.card, { backgroundColor: theme.get('colors.globalBackgroundWhite') }]}
      onPress={handlePress}
    >
      <Box row aCenter gap={8}>
        <Icon symbol="zqicon-pill" size="large" color={theme.get('colors.globalBrand500')} />
        <BrandText isStrong style={styles.fill} accessibilityLabel={name} testID={`rot_text_${name}`}>
          {name}
        </BrandText>
      </Box>
      {day && daysLeft !== undefined && <Repurchase day={day} daysLeft={daysLeft} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8, padding: 16, borderRadius: 8, boxShadow: '0px 1px 4px rgba(0, 0, 0, 0.16)' },
  fill: { flex: 1 },
});
