import type { EditReminderController, RegisterReminderController } from '../../contracts';
import type { SeenReminder } from '../../rules';
import type { Medication, MedicationTreatment, Reminder } from '../model';
import { AbstractReminderController } from './AbstractReminderController';

export class RegisterReminderControllerImpl
  extends AbstractReminderController
  implements RegisterReminderController
{
  save(
    treatmentId: string | undefined,
    medicationId: string,
    reminder: Reminder,
    repurchaseToRemove?: string | null,
    medication?: Medication,
    seen?: SeenReminder,
  ): Promise<MedicationTreatment | undefined> {
    const reminders = this.container.inject('ReminderRepository');
    return this.attempt({
      treatmentId,
      reminder,
      medication,
      send: async (user, saved, reason) => {
        // Another phone may have set one since the screen was opened.
        if (!saved.id) return reminders.create(reason, medicationId, saved, user);
        await reminders.update(reason, saved, user);
        return String(saved.id);
      },
      repurchaseToRemove,
      seen,
    });
  }
}

export class EditReminderControllerImpl extends AbstractReminderController implements EditReminderController {
  onSave(
    treatmentId: string | undefined,
    reminder: Reminder,
    repurchaseToRemove?: string | null,
    medication?: Medication,
    seen?: SeenReminder,
  ): Promise<MedicationTreatment | undefined> {
    const reminders = this.container.inject('ReminderRepository');
    return this.attempt({
      treatmentId,
      reminder,
      medication,
      send: async (user, saved, reason) => {
        await reminders.update(reason, saved, user);
        return String(saved.id);
      },
      repurchaseToRemove,
      seen,
      // Who may not is on another screen already.
      refusal: '',
    });
  }

  goBack(): void {
    this.container.inject('Navigator').goBack();
  }
}
