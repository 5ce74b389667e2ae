import type { EditReminderController, RegisterReminderController } from '../../contracts';
import type { Medication, Reminder } from '../model';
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
  ): Promise<void> {
    const reminders = this.container.inject('ReminderRepository');
    return this.attempt({
      reminder,
      medication,
      send: user => reminders.create(treatmentId, medicationId, reminder, user),
      repurchaseToRemove,
    });
  }
}

export class EditReminderControllerImpl extends AbstractReminderController implements EditReminderController {
  onSave(
    treatmentId: string | undefined,
    reminder: Reminder,
    repurchaseToRemove?: string | null,
    medication?: Medication,
  ): Promise<void> {
    const reminders = this.container.inject('ReminderRepository');
    return this.attempt({
      reminder,
      medication,
      send: async user => {
        await reminders.update(treatmentId, reminder, user);
        return String(reminder.id);
      },
      repurchaseToRemove,
      // Who may not is on another screen already.
      refusal: '',
    });
  }

  goBack(): void {
    this.container.inject('Navigator').goBack();
  }
}
