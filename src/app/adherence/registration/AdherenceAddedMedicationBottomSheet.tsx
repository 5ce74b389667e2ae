import { Button } from '@zq-bc/design-system';
import { Navigation, useClosePage } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { medicationEvents } from '../analytics';
import { ConfirmationSheet } from '../sheet/ConfirmationSheet';

/** Says that the medicine is added, and offers a reminder for it. */
export function AdherenceAddedMedicationBottomSheet({
  route,
}: PageProps<'AdherenceAddedMedicationBottomSheet'>) {
  const { title, subtitle, buttonRegisterReminder, closeButton } =
    Localized.strings.adherence.bottomSheets.addedMedication;
  const closePage = useClosePage();
  const ignore = () => {
    medicationEvents.ignoreReminder();
    closePage();
  };
  const makeReminder = () => {
    medicationEvents.initiateRegisterReminder();
    if (route.params) Navigation.replace('ScheduleReminder', { data: route.params.data });
  };
  const goHome = () => {
    medicationEvents.ignoreReminder();
    Navigation.navigate('HomeAdherence');
  };
  return (
    <ConfirmationSheet picture="added_medication" title={title} subtitle={subtitle} onClose={ignore}>
      <Button
        fullWidth
        label={buttonRegisterReminder}
        iconName="zqicon-notification"
        onPress={makeReminder}
      />
      <Button fullWidth styleType="ghost" label={closeButton} onPress={goHome} />
    </ConfirmationSheet>
  );
}
