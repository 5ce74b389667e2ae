import type { Dose } from '@zq-bc-adherence/business-impl/contracts';
import { addRenewals, doseTexts } from '@zq-bc-adherence/business-impl/rules';
import type { Notice, NoticeKind } from '~/app/core/push';
import { Localized } from '~/app/core/texts';

/** How the programme that is in charge speaks of doses, and what it calls their notices. */
export interface Wording {
  common: Pick<NoticeKind, 'channel' | 'mainComponent'>;
  dose: (name: string) => Pick<NoticeKind, 'title' | 'text'>;
  /** They call the customer back before a long list is over. */
  renewals: [first: Pick<NoticeKind, 'title' | 'text'>, last: Pick<NoticeKind, 'title' | 'text'>];
  idOf: (dose: Dose, position: number) => string;
}

/** A missed one stays in the phone's list, whatever comes later. */
const nameOf = ({ medication, time }: Dose) => `${medication}/${time}`;

/** As many as the back end lists. */
const NUMBERED = 60;

export function ofHost(): Wording {
  const texts = Localized.strings.adherence.homeAdherence;
  return {
    common: { channel: { id: 'default', name: 'Adherence' }, mainComponent: 'homeadherence' },
    dose: name => ({ title: texts.hourToTakeMedication, text: `${texts.takeMedication} ${name}` }),
    renewals: [
      { title: texts.missingHourMedication, text: texts.settingYourTreatment },
      { title: texts.reactivateReceiveReminders, text: texts.accessYourTreatmentToContinue },
    ],
    idOf: (dose, position) => (position < NUMBERED ? `notification_${position}` : nameOf(dose)),
  };
}

const PACKAGE = 'adherence/home-adherence';

export function ofPackage(): Wording {
  const toKind = ({ title, body: text }: typeof doseTexts.firstRenewal) => ({ title, text });
  return {
    common: { channel: { id: PACKAGE, name: 'Adesão' }, mainComponent: PACKAGE },
    dose: name => toKind(doseTexts.dose(name)),
    renewals: [toKind(doseTexts.firstRenewal), toKind(doseTexts.lastRenewal)],
    idOf: nameOf,
  };
}

/** One notice for each dose, and in a long list two that call the customer back. */
export function toNotices(doses: readonly Dose[], customer: string, wording: Wording): Notice[] {
  const { common, renewals, idOf } = wording;
  const always = { ...common, category: 'quickActions', outlivesSession: true };
  const ofDoses = { ...always, isDose: true };
  const kinds = new Map<string, NoticeKind>();
  const kindOf = ({ time: _, ...dose }: Dose): NoticeKind => {
    const key = Object.values(dose).join('/');
    const kind = kinds.get(key) ?? {
      ...ofDoses,
      ...wording.dose(dose.name),
      userInfo: { customer, ...dose },
    };
    kinds.set(key, kind);
    return kind;
  };
  const special = (position: number, texts: Wording['renewals'][number]) => (notice: Notice) => ({
    id: `notification_especial_${position}`,
    time: notice.time,
    kind: { ...always, ...texts, userInfo: { customer } },
  });
  const notices = doses.map((dose, position) => ({
    id: idOf(dose, position),
    time: dose.time,
    kind: kindOf(dose),
  }));
  return addRenewals<Notice>(notices, special(18, renewals[0]), special(35, renewals[1]));
}

/** The dose that a notice is for. */
export function doseOf({ time, kind }: Notice): Dose | undefined {
  const dose = kind.userInfo as (Omit<Dose, 'time'> & { customer: string }) | undefined;
  if (!dose?.reminder) return undefined;
  const { medication, reminder, name } = dose;
  return { medication, reminder, name, time };
}
