import type { LocalNotification, NotificationButton } from '~/platform/localNotifications';

/** What notices say and belong to. Those of one kind share it, so that it is kept once for all of them. */
export interface NoticeKind {
  title: string;
  text: string;
  /** What the phone's settings call notices of this kind, so that customers can silence them. */
  channel: { id: string; name: string };
  /** The screens that it belongs to, for those who open it. */
  mainComponent?: string;
  /** The record that it tells of. */
  userInfo?: Record<string, unknown>;
  /** What iPhones know its buttons by, also where it has none. */
  category?: string;
  actions?: NotificationButton[];
  /** Comes also when the session has ended by itself, until the customer logs out. */
  outlivesSession?: boolean;
  /** Says "take it": it comes through whatever holds other notices back, and a day later it says so no more. */
  isDose?: boolean;
  /** Comes after some minutes, whatever the clock shows by then. */
  isWait?: boolean;
}

/** What a feature shows at some time. */
export interface Notice {
  /** Its name among the feature's notices. */
  id: string;
  /** In milliseconds since the epoch. */
  time: number;
  kind: NoticeKind;
  /** What the phone's clock was to show, if a flight has left it at its old moment. */
  clock?: Clock;
}

export interface ScheduledNotice extends Notice {
  feature: string;
}

/** The last one that a phone takes, in place of those that it has no room for. */
export const COME_BACK = 'come-back';

const HOUR = 3_600_000;
const DAY = 24 * HOUR;

/** What a phone's clock shows, wherever it is, written as if that were UTC. */
type Clock = number;

const toClock = (time: number): Clock => time - new Date(time).getTimezoneOffset() * 60_000;
const fromClock = (clock: Clock): number => Date.parse(new Date(clock).toISOString().slice(0, -1));

export const isToCome = ({ time }: { time: number }): boolean => time >= Date.now();
export const outlivesSession = ({ kind }: Notice): boolean => Boolean(kind.outlivesSession);

/** Whether its time has come just now: phones may be some minutes late with it. */
export const isDue = ({ time }: { time: number }): boolean => time < Date.now() && time > Date.now() - HOUR;

/** No plan has it, and yet it counts: it has rung, a flight has left it at its old moment, or it calls the customer back. */
export const isUnplanned = (notice: Notice): boolean =>
  notice.id === COME_BACK || notice.clock !== undefined || !isToCome(notice);

/** When the clock would have shown its time, if a flight has skipped that. It still comes at its old moment. */
export const skippedTimeOf = (notice: Notice): Date | undefined =>
  notice.clock !== undefined && isToCome(notice) ? new Date(fromClock(notice.clock)) : undefined;

const sayingOf = (notice: ScheduledNotice) =>
  [notice.feature, notice.clock ?? toClock(notice.time), notice.kind.title, notice.kind.text].join('\n');

/** What has rung stays for a day: a flight may put the clock back before its time, and then it mustn't ring once more. */
export function dropOver(notices: ScheduledNotice[]): ScheduledNotice[] {
  const open = notices.filter(({ time }) => time > Date.now() - DAY);
  const hasRung = (notice: ScheduledNotice) => notice.clock !== undefined && !isToCome(notice);
  const said = new Set(open.filter(hasRung).map(sayingOf));
  return open.filter(notice => hasRung(notice) || !said.has(sayingOf(notice)));
}

/** A dose that was to be taken more than a day ago. */
export const isOutdated = ({ time, kind }: Notice): boolean =>
  Boolean(kind.isDose) && time < Date.now() - DAY;

/** All notices as the app keeps them. */
export interface KeptNotices {
  kinds: NoticeKind[];
  /** Each with the place of its kind, and with what the clock is to show; earlier versions of the app left that out. */
  notices: [feature: string, id: string, time: number, kind: number, clock?: Clock][];
}

export function pack(notices: readonly ScheduledNotice[]): KeptNotices {
  const kinds = [...new Set(notices.map(({ kind }) => kind))];
  const places = new Map(kinds.map((kind, place) => [kind, place]));
  return {
    kinds,
    notices: notices.map(({ feature, id, time, kind, clock = toClock(time) }) => [
      feature,
      id,
      time,
      places.get(kind) ?? 0,
      clock,
    ]),
  };
}

/**
 * After a flight notices come when the new clock shows their time. What has rung before it does so stays as it is, and so
 * does what the clock has skipped.
 */
function settleIn(time: number, clock = toClock(time)): Pick<Notice, 'time' | 'clock'> {
  if (clock === toClock(time)) return { time };
  const moved = fromClock(clock);
  return Math.min(time, moved) < Date.now() ? { time, clock } : { time: moved };
}

export const unpack = ({ kinds, notices }: KeptNotices): ScheduledNotice[] =>
  notices.flatMap(([feature, id, time, place, clock]) => {
    const kind = kinds[place];
    if (!kind) return [];
    const moment = kind.isWait ? { time } : settleIn(time, clock);
    // Features give their ids anew.
    return { feature, id: moment.clock === undefined ? id : `${time}/${kind.text}`, kind, ...moment };
  });

/** The notice that the phone shows or is to show; nothing for what isn't a feature's. */
export function fromPhone(notification: LocalNotification & { time?: number }): ScheduledNotice | undefined {
  const { id: phoneId, title, body: text, time = 0, category, actions } = notification;
  const {
    feature,
    isExact: _,
    ...data
  } = (notification.data ?? {}) as Partial<ScheduledNotice['kind']> & {
    feature?: string;
    isExact?: boolean;
  };
  const id = phoneId.slice((feature?.length ?? 0) + 1);
  if (!feature || !data.channel) return undefined;
  return { feature, id, time, kind: { title, text, category, actions, ...data, channel: data.channel } };
}
