import type { CalendarDay, DosePlan } from '@zq-bc-adherence/business-impl/contracts';
import type { MutationVariables } from '~/app/core/graphql';

/** One time of a day, and how much is taken then. Both are empty until they are chosen. */
export interface DoseRow {
  /** "HH:mm" */
  time: string;
  dose: string | number;
}

/** What a dose reminder's pages send, beside its dates. */
export interface DoseChoice {
  /** "fix-interval": so many hours apart; "free-hours": at times chosen one by one */
  typeOfInterval: 'fix-interval' | 'free-hours' | null;
  fixIntervalInputs: DoseRow[];
  inputs: DoseRow[];
  /** "RECURRENT", "ALTERNATED" or "CUSTOM"; empty until it is chosen */
  intervalOfDays: string;
  /** How many days apart, in digits */
  chipsSelected: string;
  /** "sunday" to "saturday" */
  selectedDays: string[];
}

export type ScheduleInfo = MutationVariables<'update-schedule'>['data']['schedule_info'];

export const rowsOf = ({ typeOfInterval, fixIntervalInputs, inputs }: DoseChoice): DoseRow[] =>
  typeOfInterval === 'fix-interval' ? fixIntervalInputs : inputs;

const handleHours = ({ time, dose }: DoseRow) => ({ time, dose: Number(dose) });

export function toScheduleInfo(
  choice: DoseChoice,
  startDate: CalendarDay,
  endDate: CalendarDay | null,
): ScheduleInfo {
  const { typeOfInterval, intervalOfDays: type, chipsSelected, selectedDays } = choice;
  return {
    type,
    start_date: startDate,
    end_date: endDate,
    days_interval: chipsSelected ? Number(chipsSelected) : null,
    is_fixed_time: typeOfInterval === 'fix-interval',
    schedule_times_info: rowsOf(choice).map(handleHours),
    schedule_week_days_info: selectedDays,
  };
}

/** When the medicine is taken then. */
export const toPlan = (info: ScheduleInfo): DosePlan<unknown> => ({
  type: info.type,
  startDate: info.start_date,
  endDate: info.end_date,
  daysInterval: info.days_interval,
  weekDays: info.schedule_week_days_info ?? [],
  times: info.schedule_times_info,
});
