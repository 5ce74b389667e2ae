/*
 * Registers a reminder for the medicine in the route, through the same two steps as editing, and
 * reports the customer's moves as events. Without a medicine in the route it shows the way to the
 * treatments instead. Saving turns the one form into both the reminder and the purchase reminder
 * to remove, and hands them to the controller.
 */
import { Button } from '@zq-bc/design-system';
import { Frame, Message, type ScreenProps, useRefInject } from '@zq-bc/ports';
import type { AdherenceEvents } from '@zq-bc-adherence/business-impl/contracts';
import { Header } from '../components/Header';
import { useEvents } from '../components/useEvents';
import { ReminderSteps } from './ReminderSteps';
import { makeReminder, repurchaseToRemove } from './reminderForm';

/**
 * Keyed by the number of the step, which counts from 1.
 */
const closings: Record<number, AdherenceEvents['RegisterReminder']> = {
  1: 'CloseAddMedication',
  2: 'CloseAddMedicationStep2',
};

/** Whom a link has led here. */
function NoMedicine() {
  const navigator = useRefInject('Navigator');
  const closePage = useRefInject('ScreenNavHook').useClosePage();
  return (
    <Frame header={<Header title="Cadastrar lembrete" onBackPress={closePage} />}>
      <Message symbol="zqicon-pill" text="Escolha em seus tratamentos o medicamento do lembrete.">
        <Button
          label="Ver meus tratamentos"
          onPress={() => navigator.navigate('adherence/treatment-list-adherence')}
        />
      </Message>
    </Frame>
  );
}

/** Has the customer reminded of a medicine. */
export function RegisterReminderScreen({ route }: ScreenProps<'adherence/register-reminder'>) {
  const { medication, treatmentId } = route.params;
  const controller = useRefInject('RegisterReminderController');
  const send = useEvents('RegisterReminder');
  // Stands after the hooks, so that they run in the same order with or without a medicine.
  if (!medication) return <NoMedicine />;
  return (
    <ReminderSteps
      controller={controller}
      medication={medication}
      title="Cadastrar lembrete"
      saveLabel="Cadastrar"
      savedTitle="Lembrete cadastrado!"
      save={(form, medicine, seen) => {
        // Goes out at each press, before the outcome is known, so a save that fails is reported
        // too.
        send('AddReminderStep2');
        const reminder = makeReminder(form, medicine);
        const removed = repurchaseToRemove(form, medicine);
        return controller.save(treatmentId, medicine.id, reminder, removed, medicine, seen);
      }}
      onStep={(action, step) => {
        // Closing is the one action whose event depends on the step: in step 2 it is
        // "CloseAddMedicationStep2", while "next" and "back" have one event each.
        const closing = closings[step] ?? 'CloseAddMedication';
        send({ close: closing, next: 'NextStep' as const, back: 'GoBackStep' as const }[action]);
      }}
    />
  );
}
