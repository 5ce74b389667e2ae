import { Button } from '@zq-bc/design-system';
import { BrandText, useNow, useRefInject } from '@zq-bc/ports';
import { type MedicationTreatment, waitText } from '@zq-bc-adherence/business-impl/contracts';
import { Pressable, StyleSheet, View } from 'react-native';
import { MedicineRow } from '../widgets/MedicineRow';
import { dosesText } from './reminderTexts';

interface MedicamentItemProps {
  medication: MedicationTreatment;
  handlePress: () => void;
  goToReminderRegister: () => void;
}

function NextDose({ medication }: Pick<MedicamentItemProps, 'medication'>) {
  const now = useNow();
  const next = medication.findNextDose(now);
  if (!next?.dose.quantity) return null;
  const text = `Tomar ${dosesText(next.dose.quantity)}`;
  return (
    <View style={styles.dose}>
      <BrandText isStrong size={14} accessibilityLabel={text} testID="rot_text_instrucao">
        {text}
      </BrandText>
      <BrandText size={14}>em {waitText(next.at, now)}</BrandText>
    </View>
  );
}

/** A medicine with its next dose, or the way to a reminder. */
export function MedicamentItem({ medication, handlePress, goToReminderRegister }: MedicamentItemProps) {
  const theme = useRefInject('Theme');
  const { name, dosage, reminder } = medication;
  return (
    <View style={[styles.card, { backgroundColor: theme.get('colors.globalBackgroundWhite') }]}>
      <Pressable
        role="button"
        accessibilityLabel={`${name} ${dosage}`}
        testID="rot_text_medicament"
        style={styles.content}
        onPress={handlePress}
      >
        <MedicineRow name={name} details={[dosage]} />
        <NextDose medication={medication} />
      </Pressable>
      {!reminder?.id && (
        <Button
          fullWidth
          size="small"
          styleType="secondary"
          label="Cadastrar lembrete"
          iconName="zqicon-notification"
          accessibilityLabel="cadastrar lembrete botão"
          testID="btn_cadastrarLembrete"
          onPress={goToReminderRegister}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16, padding: 16, borderRadius: 8, boxShadow: '0px 1px 4px rgba(0, 0, 0, 0.16)' },
  content: { gap: 12 },
  dose: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8 },
});
