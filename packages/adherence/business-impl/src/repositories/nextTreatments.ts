import { clock } from '@zq-bc/ports';
import type { ListNotificationsDTOQuery } from '../../endpoints.generated';
import { addRenewals } from '../doses/addRenewals';
import { readClock } from '../doses/calendarDay';
import { doseTexts } from '../doses/DosesToRing';
import {
  type AdherenceNotification,
  MedicationTreatment,
  RunOutReminder,
  Schedule,
  type Treatment,
} from '../model';

type Dose = ListNotificationsDTOQuery['listNotifications']['schedules_info'][number];

/** One notice for each dose that is still to come, and in a long list two that call the customer back. */
export function toNotifications(doses: readonly Dose[]): AdherenceNotification[] {
  const notices = doses.map(({ schedule_date_time, medication_info }) => ({
    ...doseTexts.dose(medication_info.name),
    timestamp: readClock(schedule_date_time)?.getTime() ?? 0,
  }));
  const { firstRenewal, lastRenewal } = doseTexts;
  const all = addRenewals<AdherenceNotification>(
    notices,
    dose => ({ ...dose, ...firstRenewal }),
    dose => ({ ...dose, ...lastRenewal }),
  );
  return all.filter(({ timestamp }) => timestamp >= Date.now());
}

/** With this dose alone, whatever else its reminder says. */
function toMedication(dose: Dose): MedicationTreatment {
  const { name, dosage, code } = dose.medication_info;
  const { time, dose: amount } = dose.schedule_time_info;
  return new MedicationTreatment(String(dose.member_medication_id), name, dosage ?? '', code, [], {
    id: String(dose.schedule_id),
    // Of the days to come it knows nothing.
    startDate: clock.now(),
    endDate: clock.now(),
    schedules: [new Schedule(time, String(amount))],
    frequencyType: 'CUSTOM',
    frequency: null,
    weekDays: [],
    isFixedInterval: false,
    runOutReminder: new RunOutReminder(),
  });
}

const OTHERS = 'Outros';

/** What is to be taken at the first of today's hours, by what it is taken for. */
export function toNextTreatments(doses: readonly Dose[]): Treatment[] {
  const today = doses.filter(dose => dose.schedule_date_time.startsWith(clock.today()));
  const hourOf = (dose?: Dose) => dose?.schedule_date_time.slice(11, 16);
  const groups = new Map<string, Treatment>();
  for (const dose of today.filter(other => hourOf(other) === hourOf(today[0]))) {
    const { id, name } = dose.care_info;
    const group = groups.get(id) ?? { id, name, medications: [] };
    group.medications.push(toMedication(dose));
    groups.set(id, group);
  }
  const isOthers = ({ name }: Treatment) => Number(name === OTHERS);
  return [...groups.values()].sort(
    (one, other) => isOthers(one) - isOthers(other) || one.name.localeCompare(other.name, 'pt-BR'),
  );
}
