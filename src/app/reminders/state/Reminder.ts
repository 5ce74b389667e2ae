import type { MutationVariables, QueryData } from '~/app/core/graphql';

/** Tells a customer when to take a product and when to buy it again. */
export type Reminder = QueryData<'list-reminder'>['listReminder'][number];

/** What a reminder for a product may begin with. */
export type ReminderSuggestion = NonNullable<QueryData<'reminder-suggestion'>['reminderSuggestion']>;

/** What is saved. The product is named by its SKU, a number or a text. */
export interface ReminderInput
  extends Omit<MutationVariables<'create-reminder'>['reminder'], 'productId' | 'productIdString'> {
  productId: number | string;
}

export type IntervalType = Reminder['intervalType'];
export type ReminderLook = NonNullable<Reminder['aspect']>;

/** What a medicine looks like, as far as the customer has said. */
export interface ReminderLooks {
  aspect?: ReminderLook | null;
  color?: ReminderLook | null;
}

/** The SKU, under the names that product and store pages know. */
export const productOf = ({ productId, productIdString }: Pick<Reminder, 'productId' | 'productIdString'>) =>
  productId || productIdString;

/** The reminder as it is saved again; what stands in no field stays. */
export const toInput = (reminder: Reminder): ReminderInput => ({
  productId: productOf(reminder),
  dosage: reminder.dosage,
  pharmaceuticalForm: reminder.pharmaceuticalForm,
  interval: reminder.interval,
  intervalType: reminder.intervalType,
  startDate: reminder.startDate,
  isRebuyReminder: reminder.isRebuyReminder,
  isUsageReminder: reminder.isUsageReminder,
  isConfirmed: true,
});
