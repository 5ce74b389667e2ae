import type { EditReminderController, RegisterReminderController } from '../../contracts';
import type { Reminder } from '../model';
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
  ): Promise<void> {
    const reminders = this.container.inject('ReminderRepository');
    return this.attempt(
      user => reminders.create(treatmentId, medicationId, reminder, user),
      repurchaseToRemove,
    );
  }
}

export class EditReminderControllerImpl extends AbstractReminderController implements EditReminderController {
  onSave(
    treatmentId: string | undefined,
    reminder: Reminder,
    repurchaseToRemove?: string | null,
  ): Promise<void> {
    const reminders = this.container.inject('ReminderRepository');
    // Who may not is on another screen already.
    return this.attempt(user => reminders.update(treatmentId, reminder, user), repurchaseToRemove, '');
  }

  goBack(): void {
    this.container.inject('Navigator').goBack();
  }
}
