import { Button } from '@zq-bc/design-system';
import { memo } from 'react';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Body, H3 } from '~/app/components/typography';
import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { doseReminderEvents, treatmentEvents } from '../analytics';
import type { MemberMedication } from '../state/AdherenceState';
import type { TreatmentGroup } from './groupByCare';
import { MedCard } from './MedCard';

function openReminder({ member_medication_id, medication_info, care_info }: MemberMedication): void {
  doseReminderEvents.initRegisterReminder();
  const data = { member_medication_id, medication: medication_info, care: care_info };
  Navigation.push('ScheduleReminder', { data });
}

function addToCare({ medication }: TreatmentGroup): void {
  treatmentEvents.AddNewMedication();
  const last = medication.at(-1);
  if (!last) return;
  const { member_medication_id: memberMedicationID, care_info } = last;
  Navigation.push('MedicationRegistration', { memberMedicationID, care_id: care_info.id });
}

/** The customer's medicines, a card for each care. */
export const RenderTreatments = memo(function RenderTreatments({
  memberMedications = [],
}: {
  memberMedications?: readonly TreatmentGroup[];
}) {
  const { addMedication } = Localized.strings.adherence.homeAdherence;
  return memberMedications.map(group => (
    <CardTreatment key={group.treatment_info}>
      <H3>{group.treatment_info}</H3>
      {group.medication.map(item => (
        <MedCard
          key={item.member_medication_id}
          shadow
          title={item.medication_info.medication_name}
          subtitle={item.medication_info.dosage}
          schedule={item.schedule_info}
          buttonRegister={item.schedule_info === null}
          pressableTreatment={() => Navigation.push('DetailsTreatment', { itemContent: item })}
          pressAddScheduleReminder={() => openReminder(item)}
        />
      ))}
      <Button
        fullWidth
        styleType="ghost"
        label={addMedication}
        accessibilityLabel={`${addMedication}: ${group.treatment_info}`}
        iconName="zqicon-plus"
        testID="button_new_medication"
        onPress={() => addToCare(group)}
      />
    </CardTreatment>
  ));
});

export const RenderTreatmentNothing = () => (
  <CardTreatment>
    <View style={{ alignItems: 'center', gap: 16, paddingVertical: 16 }}>
      <AssetImage value="image.custom.adherence.not_found_medication" height={120} />
      <Body center>{Localized.strings.adherence.homeAdherence.treatmentNothingText}</Body>
    </View>
  </CardTreatment>
);

const CardTreatment = styled(View)(({ border, redesignTheme }) => ({
  gap: 16,
  padding: 16,
  borderRadius: border.adherence.radiusLarge,
  backgroundColor: redesignTheme.color.background.shade100,
}));
