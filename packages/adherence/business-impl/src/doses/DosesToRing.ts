import { readClock } from './calendarDay';
import { type DosePlan, findNextDoses } from './nextDose';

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

/** "These doses are to ring": the one place, for the app and its packages, where that is decided. */
export interface DosesToRing {
  /** Begins a question for them; what it gives takes the answer, unless something newer was asked or has changed by then. */
  ask(): (doses: Dose[]) => Promise<void>;
  /** Follows a change of the customer's at once: the doses that are gone give way to others. */
  change(isGone: (dose: Dose) => boolean, next?: Dose[]): Promise<void>;
  /** Has the back end asked for them: after a change that failed, it alone knows which there are. */
  renew(): Promise<void>;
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

/** Until then the back end has been asked for all doses, or the customer called back. */
const DAYS_AHEAD = 30;

/** The doses of a reminder that was just saved. */
export const planDoses = (dose: Omit<Dose, 'time'>, plan: DosePlan<unknown>): Dose[] =>
  findNextDoses(plan, DAYS_AHEAD).map(({ at }) => ({ ...dose, time: at.getTime() }));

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
