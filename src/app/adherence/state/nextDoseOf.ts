import type { DosePlan, NextDose } from '@zq-bc-adherence/business-impl/contracts';
import { findNextDose } from '@zq-bc-adherence/business-impl/rules';
import type { StoredSchedule } from './AdherenceState';

/** Some records have their days with a time. */
export const toDay = (day?: string | null) => day?.slice(0, 'YYYY-MM-DD'.length);

/** When a medicine is taken. A gap in one record must not silence the others. */
export const toPlan = (schedule: StoredSchedule): DosePlan<number> => ({
  type: schedule.schedule_type,
  startDate: toDay(schedule.start_date) ?? '',
  endDate: toDay(schedule.end_date),
  daysInterval: schedule.days_interval,
  weekDays: schedule.schedule_week_days_info ?? [],
  times: schedule.schedule_times_info ?? [],
});

export const nextDoseOf = (schedule: StoredSchedule | null, now?: Date): NextDose<number> | undefined =>
  schedule ? findNextDose(toPlan(schedule), now) : undefined;
