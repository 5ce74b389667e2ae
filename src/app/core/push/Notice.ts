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
}

/** What a feature shows at some time. */
export interface Notice {
  /** Its name among the feature's notices. */
  id: string;
  /** In milliseconds since the epoch. */
  time: number;
  kind: NoticeKind;
}

export interface ScheduledNotice extends Notice {
  feature: string;
}

const HOUR = 3_600_000;
const DAY = 24 * HOUR;

/** Whether its time has come just now: phones may be some minutes late with it. */
export const isDue = ({ time }: { time: number }): boolean => time < Date.now() && time > Date.now() - HOUR;

/** A dose that was to be taken more than a day ago. */
export const isOutdated = ({ time, kind }: Notice): boolean =>
  Boolean(kind.isDose) && time < Date.now() - DAY;

/** The last one that a phone takes, in place of those that it has no room for. */
export const COME_BACK = 'come-back';

/** All notices as the app keeps them. */
export interface KeptNotices {
  kinds: NoticeKind[];
  /** Each with the place of its kind. */
  notices: [feature: string, id: string, time: number, kind: number][];
}

export function pack(notices: readonly ScheduledNotice[]): KeptNotices {
  const kinds = [...new Set(notices.map(({ kind }) => kind))];
  const places = new Map(kinds.map((kind, place) => [kind, place]));
  return {
    kinds,
    notices: notices.map(({ feature, id, time, kind }) => [feature, id, time, places.get(kind) ?? 0]),
  };
}

export const unpack = ({ kinds, notices }: KeptNotices): ScheduledNotice[] =>
  notices.flatMap(([feature, id, time, place]) => {
    const kind = kinds[place];
    return kind ? { feature, id, time, kind } : [];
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
  if (!feature || !data.channel || id === COME_BACK) return undefined;
  return { feature, id, time, kind: { title, text, category, actions, ...data, channel: data.channel } };
}
