import { Platform } from 'react-native';
import { Localized, loadStrings } from '../texts';
import { COME_BACK, isToCome, outlivesSession, type ScheduledNotice } from './Notice';

/** What phones keep: iOS drops every notice after the 64th, Android refuses the 501st alarm. */
const ROOM = Platform.OS === 'ios' ? 64 : 450;

/** Of those with the same name only the first. */
function firstOfEach(notices: ScheduledNotice[], nameOf: (notice: ScheduledNotice) => string) {
  const names = new Set<string>();
  return notices.filter(notice => {
    const name = nameOf(notice);
    return !names.has(name) && names.add(name);
  });
}

/** What says the same at the same time is said once, whatever has brought it about twice. */
const withoutEchoes = (notices: ScheduledNotice[]) =>
  firstOfEach(notices, ({ feature, time, kind }) => [feature, time, kind.title, kind.text].join('\n'));

/**
 * As many as the phone takes: the next one of each kind, be it a month away, and else the nearest. With the last of these the
 * customer is asked to come back for the others.
 */
async function cutShort(all: ScheduledNotice[]): Promise<ScheduledNotice[]> {
  const notices = all.filter(({ id }) => id !== COME_BACK);
  const next = firstOfEach(notices, ({ feature, kind }) => JSON.stringify([feature, kind]));
  const kept = new Set([...new Set([...next, ...notices])].slice(0, ROOM - 1));
  const gap = notices.findIndex(notice => !kept.has(notice));

  await loadStrings();
  const { reactivateReceiveReminders: title, accessYourTreatmentToContinue: text } =
    Localized.strings.adherence.homeAdherence;
  const before = notices.slice(0, gap);
  const { time } = before.at(-1) as ScheduledNotice;
  // It belongs to the doses, if there are any, and stays as long as they do.
  const { feature, kind } = before.findLast(outlivesSession) ?? (before.at(-1) as ScheduledNotice);
  const { channel, mainComponent, outlivesSession: stays, userInfo } = kind;
  const owner = userInfo?.customer ? { customer: userInfo.customer } : undefined;
  const call = { title, text, channel, mainComponent, outlivesSession: stays, userInfo: owner };
  const comeBack = { id: COME_BACK, feature, time, kind: call };
  return [...notices.filter(notice => kept.has(notice)), comeBack];
}

/** What the phone is to hold of them. */
export async function chooseNearest(notices: ScheduledNotice[]): Promise<ScheduledNotice[]> {
  const single = withoutEchoes(notices.filter(isToCome));
  return single.length > ROOM ? cutShort(single) : single;
}
