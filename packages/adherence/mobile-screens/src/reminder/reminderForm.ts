import { clock } from '@zq-bc/ports';
import {
  type CalendarDay,
  type FrequencyType,
  type Medication,
  MedicationTreatment,
  type Reminder,
  RunOutReminder,
  type Schedule,
} from '@zq-bc-adherence/business-impl/contracts';
import * as rules from '@zq-bc-adherence/business-impl/rules';
import {
  type DayChoice,
  readClock,
  type SeenReminder,
  spreadTimes,
  toCalendarDay,
} from '@zq-bc-adherence/business-impl/rules';

export type IntervalType = 'fix-interval' | 'free-hours';
export type DurationType = 'CONTINUOUS' | 'DEFINED';

/** What the steps to a dose reminder hold while the customer fills them in. Days are empty until they are chosen. */
export interface ReminderForm {
  intervalType: IntervalType | '';
  /** A day's doses, evenly spread from the first on or at hours of the customer's own. */
  schedules: Record<IntervalType, Schedule[]>;
  frequencyType: FrequencyType | '';
  /** The days between two of "ALTERNATED". */
  frequency: string;
  /** Of "CUSTOM" */
  weekDays: string[];
  durationType: DurationType | '';
  startDate: CalendarDay;
  endDate: CalendarDay;
  hasPurchaseReminder: boolean;
  purchaseReminderDate: CalendarDay;
  purchaseReminderFrequency: string;
}

export interface FormProps {
  form: ReminderForm;
  onChange: (change: Partial<ReminderForm>) => void;
}

const today = () => clock.today();
const toDay = (date?: Date | null): CalendarDay => (date ? toCalendarDay(date) : '');
const toDate = (day: CalendarDay): Date | null => readClock(`${day} 00:00`) ?? null;

export const emptyForm = (): ReminderForm => ({
  intervalType: '',
  schedules: { 'fix-interval': [], 'free-hours': [{ time: '', quantity: '1' }] },
  frequencyType: '',
  frequency: '',
  weekDays: [],
  durationType: '',
  startDate: today(),
  endDate: '',
  hasPurchaseReminder: false,
  purchaseReminderDate: '',
  purchaseReminderFrequency: '',
});

const reminderOf = (medication?: Medication) =>
  medication instanceof MedicationTreatment ? medication.reminder : undefined;

/** The form as a medicine's reminder fills it. */
export function formOf(medication: Medication): ReminderForm {
  const empty = emptyForm();
  const reminder = reminderOf(medication);
  if (!reminder) return empty;
  const { runOutReminder: runOut } = reminder;
  const purchase = {
    hasPurchaseReminder: runOut.isEnabled(),
    purchaseReminderDate: toDay(runOut.getRunOutReminderDate()),
    purchaseReminderFrequency: runOut.getRunOutReminderFrequency() ?? '',
  };
  if (!reminder.id) return { ...empty, ...purchase };
  const intervalType = reminder.isFixedInterval ? 'fix-interval' : 'free-hours';
  return {
    ...empty,
    ...purchase,
    intervalType,
    schedules: { ...empty.schedules, [intervalType]: reminder.schedules },
    frequencyType: reminder.frequencyType as FrequencyType,
    frequency: String(reminder.frequency || ''),
    weekDays: reminder.frequencyType === 'CUSTOM' ? reminder.weekDays : [],
    durationType: reminder.endDate ? 'DEFINED' : 'CONTINUOUS',
    startDate: toDay(reminder.startDate),
    endDate: toDay(reminder.endDate),
  };
}

/** What the form was filled with; nothing for a medicine that was added just now. */
export function see(medication: Medication): SeenReminder | undefined {
  const reminder = reminderOf(medication);
  return reminder && rules.seeReminder(rules.toRecord(reminder));
}

/** So many doses a day, evenly spread from the first one's time on. What is taken at each stays. */
export const spread = (first: string, doses: readonly Schedule[]): Schedule[] =>
  spreadTimes(first, doses.length).map((time, place) => ({ time, quantity: doses[place]?.quantity || '1' }));

const schedulesOf = ({ intervalType, schedules }: ReminderForm) =>
  intervalType ? schedules[intervalType] : [];

/** Whether a dose before has the same time. Nobody should be told twice to take the same. */
export const isTimeTaken = (doses: readonly Schedule[], position: number): boolean => {
  const time = doses[position]?.time;
  return Boolean(time) && doses.findIndex(dose => dose.time === time) < position;
};

/** Whether each dose has a time of its own and its amount. */
export function areTimesReady(form: ReminderForm): boolean {
  const doses = schedulesOf(form);
  const isReady = ({ time, quantity }: Schedule, position: number) =>
    time !== '' && Number(quantity) > 0 && !isTimeTaken(doses, position);
  return doses.length > 0 && doses.every(isReady);
}

/** The choice of days as the rules of reminders take it. */
const toDayChoice = (form: ReminderForm): DayChoice => ({
  pattern: form.frequencyType,
  daysInterval: form.frequency,
  weekDays: form.weekDays,
  hasEnd: form.durationType ? form.durationType === 'DEFINED' : undefined,
  start: form.startDate,
  end: form.endDate,
  rebuy: form.hasPurchaseReminder
    ? { date: form.purchaseReminderDate, frequency: form.purchaseReminderFrequency }
    : undefined,
});

export const endsBeforeStart = (form: ReminderForm): boolean => rules.endsBeforeStart(toDayChoice(form));

/** Whether it is said on which days, for how long, and when to buy again. */
export const areDaysReady = (form: ReminderForm): boolean => rules.areDaysReady(toDayChoice(form));

/** What is saved: of each choice only what belongs to it. */
export function makeReminder(form: ReminderForm, medication?: Medication): Reminder {
  const id = reminderOf(medication)?.id;
  const { daysInterval, weekDays, start, end } = rules.settleDays(toDayChoice(form), today(), !id);
  return {
    id,
    schedules: schedulesOf(form),
    isFixedInterval: form.intervalType === 'fix-interval',
    frequencyType: form.frequencyType,
    frequency: daysInterval,
    weekDays,
    startDate: toDate(start),
    endDate: toDate(end),
    runOutReminder: new RunOutReminder(
      form.hasPurchaseReminder,
      toDate(form.purchaseReminderDate),
      form.purchaseReminderFrequency || null,
    ),
  };
}

/** The medicine whose reminder to buy again was switched off. */
export const repurchaseToRemove = (form: ReminderForm, medication: Medication): string | null =>
  !form.hasPurchaseReminder && reminderOf(medication)?.runOutReminder.isEnabled() ? medication.id : null;

/** A treatment without an end, whose start isn't asked for, begins anew with a change; but not with one of the purchase. */
export function changeDays(form: ReminderForm, change: Partial<ReminderForm>): ReminderForm {
  const next = { ...form, ...change };
  const isOfPurchase = Object.keys(change).every(name => /purchase/i.test(name));
  return isOfPurchase || next.durationType !== 'CONTINUOUS' ? next : { ...next, startDate: today() };
}
