import { clock } from '@zq-bc/ports';
import { addDays, readClock, toCalendarDay } from './calendarDay';
import { type DosePlan, findNextDose, findNextDoses } from './nextDose';

/** A dose that the phone rings for. */
export interface Dose {
  /** Which of the customer's medicines it is. */
  medication: string;
  /** The medicine's dose reminder. */
  reminder: string;
  name: string;
  /** In milliseconds since the epoch. */
  time: number;
}

/** A medicine's dose reminder, which says when it is taken. */
export interface DoseReminder extends Omit<Dose, 'time'> {
  plan: DosePlan<unknown>;
}

/** "These doses are to ring": the one place, for the app and its packages, where that is decided. */
export interface DosesToRing {
  /**
   * Begins a question for them; what it gives takes the back end's list, or nothing when that couldn't be had, unless
   * something newer was asked or has changed by then.
   */
  ask(): (list?: Dose[]) => Promise<unknown>;
  /** Follows a change of the customer's at once: the doses that are gone give way to those of a reminder. */
  change(isGone: (dose: Dose) => boolean, next?: DoseReminder): Promise<void>;
  /** Has the back end asked for them: after a change that failed, it alone knows which there are. */
  renew(): Promise<unknown>;
  /** None rings any more: the customer has left the programme. */
  silence(): Promise<void>;
}

/** A dose as the back end lists it. */
interface DoseRecord {
  schedule_id: string | number;
  member_medication_id: string | number;
  schedule_date_time: string;
  medication_info: { name: string };
}

export const toDoses = (records: readonly DoseRecord[] | null | undefined): Dose[] =>
  (records ?? []).flatMap(({ schedule_id, member_medication_id, schedule_date_time, medication_info }) => {
    const at = readClock(schedule_date_time);
    const medication = String(member_medication_id);
    return at
      ? { medication, reminder: String(schedule_id), name: medication_info.name, time: at.getTime() }
      : [];
  });

/** With one dose a day it fills any phone. */
const DAYS_AHEAD = 451;

/** The reminders' doses to come, day by day until there are so many, and each one's next dose however far it is. */
export function planDoses(reminders: readonly DoseReminder[], enough: number): Dose[] {
  const now = clock.now();
  const today = toCalendarDay(now);
  const toDose = ({ plan: _, ...dose }: DoseReminder, at: Date): Dose => ({ ...dose, time: at.getTime() });
  const doses: Dose[] = [];
  for (let wait = 0; wait <= DAYS_AHEAD && doses.length < enough; wait += 1) {
    const day = addDays(today, wait);
    for (const reminder of reminders) {
      doses.push(...findNextDoses(reminder.plan, day, now).map(({ at }) => toDose(reminder, at)));
    }
  }
  const planned = new Set(doses.map(({ reminder }) => reminder));
  const rare = reminders.filter(({ reminder }) => !planned.has(reminder));
  return [
    ...doses,
    ...rare.flatMap(reminder => {
      const next = findNextDose(reminder.plan, now);
      return next ? toDose(reminder, next.at) : [];
    }),
  ];
}

/** Said of a reminder that is saved and rings no more: its treatment is over. */
export const noDoseLeft = 'O tratamento já terminou: não há mais doses para avisar. Mude a data do fim.';

/** What the notices of the doses say when the package is in charge. */
export const doseTexts = {
  dose: (name: string) => ({
    title: 'Hora de tomar o medicamento!',
    body: `Tome o seu remédio ${name}`,
  }),
  firstRenewal: {
    title: 'Não perca nenhum lembrete de medicamento',
    body: 'Acesse o + Sorvexa para renovar as notificações',
  },
  lastRenewal: {
    title: 'Você não será mais lembrado dos seus medicamentos',
    body: 'Acesse o + Sorvexa para renovar seus lembretes e continuar recebendo as notificações',
  },
};
