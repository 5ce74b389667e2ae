import { Localized } from '~/app/core/texts';
import { dayText } from '../components/dayText';
import { dosesText } from '../components/dosesText';
import { customDaysOptions } from '../reminder/reminderForm';
import type { StoredSchedule } from '../state/AdherenceState';

/** On which days a medicine is taken */
function daysText({ schedule_type, days_interval, schedule_week_days_info }: StoredSchedule): string {
  const texts = Localized.strings.adherence.detailsAdherenceTreatment;
  if (schedule_type === 'ALTERNATED') return texts.everyFewDays(days_interval ?? 1);
  if (schedule_type !== 'CUSTOM') return texts.everyDay;
  return customDaysOptions
    .filter(({ value }) => schedule_week_days_info.includes(value))
    .map(({ label }) => label)
    .join(', ');
}

/** A reminder in a few lines: its days, its times with their doses, and how long it lasts. */
export function scheduleTexts(schedule: StoredSchedule): string[] {
  const texts = Localized.strings.adherence.detailsAdherenceTreatment;
  const { start_date, end_date, schedule_times_info } = schedule;
  const end = end_date ? ` ${texts.until} ${dayText(end_date)}` : '';
  return [
    daysText(schedule),
    ...schedule_times_info.map(({ time, dose }) => `${time} · ${dosesText(dose)}`),
    `${texts.from} ${dayText(start_date)}${end}`,
  ];
}
