import { BrandText, Rows } from '@zq-bc/ports';
import type {
  MedicationTreatment,
  SelectedMedication,
  Treatment,
  TreatmentListState,
} from '@zq-bc-adherence/business-impl/contracts';
import { StyleSheet, View } from 'react-native';
import { CheckBox } from '../components/CheckBox';
import { TreatmentPages } from '../treatments/TreatmentPages';

interface TreatmentSelectProps {
  treatment: Treatment;
  selected: readonly SelectedMedication[];
  handlePress: (isTicked: boolean, medication: MedicationTreatment) => void;
}

const TreatmentSelect = ({ treatment, selected, handlePress }: TreatmentSelectProps) => (
  <View>
    <BrandText isStrong>{treatment.name}</BrandText>
    <Rows>
      {treatment.medications.map(medication => (
        <CheckBox
          key={medication.id}
          name={medication.name}
          placeholder={medication.name}
          value={medication}
          active={selected.some(({ value }) => value === medication.id)}
          handlePress={handlePress}
        />
      ))}
    </Rows>
  </View>
);

interface TreatmentFormProps {
  state: TreatmentListState;
  selected: SelectedMedication[];
  handleSelect: (selected: SelectedMedication[]) => void;
}

/** Asks which medicines are shared. */
export function TreatmentForm({ state, selected, handleSelect }: TreatmentFormProps) {
  const tick = (isTicked: boolean, treatment: Treatment, medication: MedicationTreatment) => {
    const others = selected.filter(({ value }) => value !== medication.id);
    const ticked = {
      value: medication.id,
      medication: medication.name,
      treatment: treatment.id,
      treatmentName: treatment.name,
      repurchase_date: medication.reminder?.runOutReminder.getRunOutReminderDate(),
    };
    handleSelect(isTicked ? [...others, ticked] : others);
  };
  return (
    <TreatmentPages
      state={state}
      header={
        <View style={styles.header}>
          <BrandText isHeading size={20}>
            O que você quer compartilhar?
          </BrandText>
          <BrandText isQuiet>
            Seu cuidador recebe um lembrete quando for hora de recomprar estes medicamentos.
          </BrandText>
        </View>
      }
    >
      {treatment => (
        <TreatmentSelect
          treatment={treatment}
          selected={selected}
          handlePress={(isTicked, medication) => tick(isTicked, treatment, medication)}
        />
      )}
    </TreatmentPages>
  );
}

const styles = StyleSheet.create({
  header: { gap: 8 },
});
