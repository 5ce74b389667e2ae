import type { memberCaresQuery } from '../../endpoints.generated';
import { MedicationTreatment, type Reminder, RunOutReminder, Schedule, type Treatment } from '../model';
import { toDate } from './days';

type CareRecord = memberCaresQuery['memberCares']['member_cares_info'][number];
type MedicationRecord = CareRecord['member_medications_info'][number];

/** Also for a medicine without doses: it may be bought again and again. */
function toReminder(record: MedicationRecord): Reminder {
  const { schedule_info: schedule, repurchase_date, repurchase_frequency_type: frequency } = record;
  const isEnabled = Boolean(repurchase_date && frequency);
  return {
    id: schedule ? String(schedule.id) : null,
    startDate: toDate(schedule?.start_date),
    endDate: toDate(schedule?.end_date),
    schedules: (schedule?.schedule_times_info ?? []).map(
      ({ time, dose }) => new Schedule(time, String(dose)),
    ),
    frequencyType: schedule?.schedule_type ?? '',
    frequency: schedule?.days_interval ?? null,
    weekDays: schedule?.schedule_week_days_info ?? [],
    isFixedInterval: schedule?.is_fixed_time ?? false,
    runOutReminder: new RunOutReminder(isEnabled, toDate(repurchase_date), frequency),
  };
}

export function toMedication(record: MedicationRecord): MedicationTreatment {
  const { code, medication_name, dosage, active_ingredients } = record.medication_info;
  const id = String(record.member_medication_id);
  return new MedicationTreatment(
    id,
    medication_name,
    dosage ?? '',
    code,
    active_ingredients,
    toReminder(record),
  );
}

export const toTreatment = ({ id, name, member_medications_info }: CareRecord): Treatment => ({
  id,
  name,
  medications: (member_medications_info ?? []).map(toMedication),
});
