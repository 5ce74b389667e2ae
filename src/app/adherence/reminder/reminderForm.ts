import { clock } from '@zq-bc/ports';
import type { CalendarDay, DosePlan } from '@zq-bc-adherence/business-impl/contracts';
import type { DayChoice } from '@zq-bc-adherence/business-impl/rules';
import * as rules from '@zq-bc-adherence/business-impl/rules';
import { Localized } from '~/app/core/texts';
import { toDay } from '../state/nextDoseOf';
import { labelOfRepetition } from '../state/repetitions';
import { type DoseChoice, rowsOf, toPlan, toScheduleInfo } from '../state/scheduleInfo';
import type { StoredReminder } from './EditParams';

/** What the pages of a dose reminder hold while the customer fills them in. */
export interface ReminderForm extends DoseChoice {
  /** Of the interval options */
  intervalValue?: string;
  intervalOfHours?: number;
  duration: '' | 'CONTINUED_USE' | 'START_AND_END_DEFINED';
  /** "YYYY-MM-DD" */
  initialDate: CalendarDay;
  finalDate: CalendarDay;
  isSelectInitialDate: boolean;
  /** The day intervals to choose from */
  chips: string[];
  hasRebuy: boolean;
  dateSendReminderRebuy: CalendarDay;
  reminderRebuyRepetition: string;
}

const optionsOfIntervalDays = ['2', '3', '5', '7', '15', '30'];

export const customDaysOptions = [
  { label: 'DOM', value: 'sunday', valueToSchedule: 0 },
  { label: 'SEG', value: 'monday', valueToSchedule: 1 },
  { label: 'TER', value: 'tuesday', valueToSchedule: 2 },
  { label: 'QUA', value: 'wednesday', valueToSchedule: 3 },
  { label: 'QUI', value: 'thursday', valueToSchedule: 4 },
  { label: 'SEX', value: 'friday', valueToSchedule: 5 },
  { label: 'SÁB', value: 'saturday', valueToSchedule: 6 },
];

export const DurationOptions = [
  { label: 'Sem data de término (uso contínuo)', type: 'CONTINUED_USE' },
  { label: 'Início e fim definidos', type: 'START_AND_END_DEFINED' },
] as const;

export function DaysIntervalOptions() {
  const texts = Localized.strings.adherence.scheduleReminder;
  return [
    { label: texts.daysIntervalEveryDay, type: 'RECURRENT' },
    { label: texts.daysIntervalEveryOtherDay, type: 'ALTERNATED' },
    { label: texts.daysIntervalSpecificDays, type: 'CUSTOM' },
  ];
}

export const emptyForm = (): ReminderForm => ({
  typeOfInterval: null,
  fixIntervalInputs: [],
  inputs: [{ time: '', dose: '' }],
  intervalOfDays: '',
  chipsSelected: '',
  selectedDays: [],
  duration: '',
  initialDate: clock.todayInBrazil(),
  finalDate: '',
  isSelectInitialDate: false,
  chips: optionsOfIntervalDays,
  hasRebuy: false,
  dateSendReminderRebuy: '',
  reminderRebuyRepetition: '',
});

/** The form as the stored reminder fills it. */
export function formOf({
  schedule_info,
  repurchase_date,
  repurchase_frequency_type,
}: StoredReminder): ReminderForm {
  const rows = (schedule_info.schedule_times_info ?? []).map(({ time, dose }) => ({
    time,
    dose: String(dose),
  }));
  const interval = String(schedule_info.days_interval ?? '');
  const isFixed = schedule_info.is_fixed_time;
  const empty = emptyForm();
  return {
    ...empty,
    typeOfInterval: isFixed ? 'fix-interval' : 'free-hours',
    ...(isFixed
      ? {
          fixIntervalInputs: rows,
          intervalOfHours: 24 / rows.length,
          intervalValue: String(24 / rows.length),
        }
      : { inputs: rows }),
    intervalOfDays: schedule_info.schedule_type,
    chipsSelected: interval,
    chips: withChip(empty.chips, interval),
    selectedDays: schedule_info.schedule_week_days_info ?? [],
    duration: schedule_info.end_date ? 'START_AND_END_DEFINED' : 'CONTINUED_USE',
    initialDate: toDay(schedule_info.start_date) ?? '',
    finalDate: toDay(schedule_info.end_date) ?? '',
    isSelectInitialDate: true,
    hasRebuy: Boolean(repurchase_date),
    dateSendReminderRebuy: toDay(repurchase_date) ?? '',
    reminderRebuyRepetition: labelOfRepetition(repurchase_frequency_type),
  };
}

/** No day interval, or none of days, adds nothing. */
export function withChip(chips: string[], days: string): string[] {
  const interval = String(Number(days));
  return Number(days) > 0 && !chips.includes(interval) ? [...chips, interval] : chips;
}

/** The first step: each time of the day has a dose. */
export function isFirstPhaseReady(form: ReminderForm): boolean {
  const rows = rowsOf(form);
  if (!form.typeOfInterval || !(Number(rows[0]?.dose) > 0)) return false;
  return rows.every(({ time, dose }) => time !== '' && dose !== '');
}

/** The second step's choice as the rules of reminders take it. */
const toDayChoice = (form: ReminderForm): DayChoice => ({
  pattern: form.intervalOfDays,
  daysInterval: form.chipsSelected,
  weekDays: form.selectedDays,
  hasEnd: form.duration ? form.duration === 'START_AND_END_DEFINED' : undefined,
  start: form.initialDate,
  end: form.finalDate,
  rebuy: form.hasRebuy
    ? { date: form.dateSendReminderRebuy, frequency: form.reminderRebuyRepetition }
    : undefined,
});

export const endsBeforeStart = (form: ReminderForm): boolean => rules.endsBeforeStart(toDayChoice(form));

/** The second step: on which days, for how long, and when to buy again. A stored reminder may have no end yet. */
export function isSecondLevelReady(form: ReminderForm, isEdit = false): boolean {
  const choice = toDayChoice(form);
  return rules.areDaysReady(isEdit && choice.hasEnd && !choice.end ? { ...choice, hasEnd: false } : choice);
}

/** What holds of the form: a choice that belongs to another pattern or duration is left out. */
export function settle(form: ReminderForm, isEdit = false): ReminderForm {
  const days = rules.settleDays(toDayChoice(form), clock.todayInBrazil(), !isEdit);
  return {
    ...form,
    initialDate: days.start,
    chipsSelected: days.daysInterval,
    selectedDays: days.weekDays,
    finalDate: days.end,
    isSelectInitialDate: Boolean(days.hasEnd) && form.isSelectInitialDate,
    dateSendReminderRebuy: days.rebuy?.date ?? '',
    reminderRebuyRepetition: days.rebuy?.frequency ?? '',
  };
}

/** When the medicine would be taken. */
export function planOf(form: ReminderForm, isEdit: boolean): DosePlan<unknown> {
  const settled = settle(form, isEdit);
  return toPlan(toScheduleInfo(settled, settled.initialDate, settled.finalDate || null));
}
