import { Button, describedBy } from '@zq-bc/design-system';
import { BrandText, useNow, useRefInject } from '@zq-bc/ports';
import type { MedicationTreatment } from '@zq-bc-adherence/business-impl/contracts';
import { waitText } from '@zq-bc-adherence/business-impl/rules';
import { useId } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { MedicineRow } from '../components/MedicineRow';
import { dosesText } from './reminderTexts';

interface MedicamentItemProps {
  medication: MedicationTreatment;
  handlePress: () => void;
  goToReminderRegister: () => void;
}

/** A medicine with its next dose, or the way to a reminder. */
export function MedicamentItem({ medication, handlePress, goToReminderRegister }: MedicamentItemProps) {
  const theme = useRefInject('Theme');
  const { name, dosage, reminder } = medication;
  const quantity = useNow(() => medication.findNextDose()?.dose.quantity);
  const wait = useNow(() => {
    const next = medication.findNextDose();
    return next && `em ${waitText(next.at)}`;
  });
  const dose = quantity ? `Tomar ${dosesText(quantity)}` : undefined;
  const doseId = useId();
  return (
    <View style={[styles.card, { backgroundColor: theme.get('colors.globalBackgroundWhite') }]}>
      <Pressable
        role="button"
        accessibilityLabel={`${name} ${dosage}`}
        testID="rot_text_medicament"
        style={styles.content}
        onPress={handlePress}
        {...describedBy(doseId, dose && `${dose} ${wait}`)}
      >
        <MedicineRow name={name} details={[dosage]} />
        {dose && (
          <View id={doseId} style={styles.dose}>
            <BrandText isStrong size={14} accessibilityLabel={dose} testID="rot_text_instrucao">
              {dose}
            </BrandText>
            <BrandText size={14}>{wait}</BrandText>
          </View>
        )}
      </Pressable>
      {!reminder?.id && (
        <Button
          fullWidth
          size="small"
          styleType="secondary"
          label="Cadastrar lembrete"
          iconName="zqicon-notification"
          accessibilityLabel="cadastrar lembrete botão"
          accessibilityHint={name}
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
