import type { ReminderForm } from './reminderForm';

type Change = Partial<ReminderForm> | ((form: ReminderForm) => Partial<ReminderForm>);

export interface FormProps {
  form: ReminderForm;
  update: (change: Change) => void;
  /** A stored reminder is changed, not a new one made. */
  isEdit: boolean;
}
