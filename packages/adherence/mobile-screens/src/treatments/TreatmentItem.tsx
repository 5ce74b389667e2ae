import { Button } from '@zq-bc/design-system';
import { BrandText, useRefInject } from '@zq-bc/ports';
import type { MedicationTreatment, Treatment } from '@zq-bc-adherence/business-impl/contracts';
import { StyleSheet, View } from 'react-native';
import { MedicamentItem } from './MedicamentItem';

interface TreatmentItemProps {
  treatment: Treatment;
  handlePress: (treatment: Treatment, medication: MedicationTreatment) => void;
  /** For one more medicine. */
  handlePressRegister: (treatmentId: string) => void;
  goToReminderRegister: (treatmentId: string, medication: MedicationTreatment) => void;
}

/** What is taken for one condition or reason. */
export function TreatmentItem(props: TreatmentItemProps) {
  const { treatment, handlePress, handlePressRegister, goToReminderRegister } = props;
  const { id, name, medications } = treatment;
  const backgroundColor = useRefInject('Theme').get('colors.globalBackground100');
  return (
    <View style={[styles.treatment, { backgroundColor }]}>
      <BrandText isHeading accessibilityLabel={`Tratamento ${name}`} testID="rot_title_treatment">
        {name}
      </BrandText>
      {medications.map((medication, place) => (
        <MedicamentItem
          // biome-ignore lint/suspicious/noArrayIndexKey: one medicine may have several doses due
          key={`${place}-${medication.id}`}
          medication={medication}
          handlePress={() => handlePress(treatment, medication)}
          goToReminderRegister={() => goToReminderRegister(id, medication)}
        />
      ))}
      <Button
        fullWidth
        size="small"
        styleType="ghost"
        label="Adicionar medicamento"
        iconName="zqicon-plus"
        accessibilityLabel="Adicionar medicamento."
        accessibilityHint={name}
        testID="rot_btn_add_med"
        onPress={() => handlePressRegister(id)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ treatment: { gap: 16, padding: 16, borderRadius: 16 } });
