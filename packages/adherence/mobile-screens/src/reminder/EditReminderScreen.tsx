/*
 * Edits a medicine's reminder through the shared steps. On saving, the form is turned into a
 * reminder that goes to the controller together with the id of a purchase reminder to remove, if
 * there is one.
 */
import { type ScreenProps, useRefInject } from '@zq-bc/ports';
import { ReminderSteps } from './ReminderSteps';
import { makeReminder, repurchaseToRemove } from './reminderForm';

/** Changes when the customer is reminded of a medicine. */
export function EditReminderScreen({ route }: ScreenProps<'adherence/edit-reminder'>) {
  const { medication, treatmentId } = route.params;
  const controller = useRefInject('EditReminderController');
  return (
    <ReminderSteps
      controller={controller}
      medication={medication}
      title="Editar lembrete"
      saveLabel="Salvar"
      savedTitle="Lembrete atualizado!"
      save={(form, medicine, seen) => {
        // Null unless the reminder to buy again was on for this medicine and is off in the form
        // now.
        const removed = repurchaseToRemove(form, medicine);
        return controller.onSave(treatmentId, makeReminder(form, medicine), removed, medicine, seen);
      }}
    />
  );
}
