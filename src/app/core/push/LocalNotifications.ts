import { Platform } from 'react-native';
import { onReturnToApp } from '~/platform/appState';
import * as phone from '~/platform/localNotifications';
import { systemAlert } from '~/platform/systemAlert';
import { Container } from '../container';
import { resetWithCustomer } from '../customerState';
import { captureException } from '../logging';
import { Navigation } from '../navigation';
import { LocalDataSource } from '../storage';
import { Localized } from '../texts';
import { chooseNearest } from './chooseNearest';
import {
  dropOver,
  fromPhone,
  isDue,
  isOutdated,
  isToCome,
  type KeptNotices,
  type Notice,
  outlivesSession,
  pack,
  type ScheduledNotice,
  unpack,
} from './Notice';

/** So many that Android may have forgotten are set at a time. Each takes a while, and what customers change comes between. */
const PORTION = 50;

const phoneId = ({ feature, id }: ScheduledNotice) => `${feature}/${id}`;

type Edit = (held: ScheduledNotice[]) => ScheduledNotice[];

/**
 * Owns the notices of all features. It remembers all of them and hands the phone the nearest, those beyond its limit when
 * the app is opened again. They go with the customer.
 */
export class LocalNotifications {
  private readonly store = Container.get(LocalDataSource);
  private readonly channels = new Set<string>();
  /** All notices, once they have been read. */
  private held?: ScheduledNotice[];
  /** What was written of them in this run. An upgrade of the app empties the store after they have been read. */
  private kept?: string;
  /** Whose alarms were set or cancelled in this run. */
  private readonly settled = new Set<string>();
  /** Changes happen one after the other. */
  private last: Promise<void> = Promise.resolve();

  constructor() {
    resetWithCustomer(hasExpired => this.leave(hasExpired));
    const renew = () => void this.change();
    onReturnToApp(renew);
    // Hundreds of notices would take their time from the first screen. Until then they are only read.
    void this.change(held => held);
    Navigation.whenReady(renew);
  }

  /** Gives the feature other notices than it has; those whose time is over are left out. */
  update(feature: string, edit: (held: Notice[]) => Notice[]): Promise<void> {
    return this.change(held => {
      const own = held.filter(notice => notice.feature === feature);
      const next = edit(own);
      if (next === own) return held;
      return [
        ...held.filter(notice => notice.feature !== feature),
        ...next.map(notice => ({ ...notice, feature })),
      ];
    });
  }

  /** Adds notices; one with a known id takes the other's place. */
  schedule(feature: string, notices: Notice[]): Promise<void> {
    const ids = new Set(notices.map(({ id }) => id));
    return this.update(feature, held => [...held.filter(({ id }) => !ids.has(id)), ...notices]);
  }

  /** Cancels the feature's notices, or only those that are meant, and takes them out of the phone's list. */
  async cancel(feature: string, isMeant: (notice: Notice) => boolean = () => true): Promise<void> {
    await this.cancelWhere(notice => notice.feature === feature && isMeant(notice));
  }

  /** For the log-out, which does so by itself. */
  async cancelAllNotifications(): Promise<void> {
    await this.change(() => []);
    await phone.dismissAll().catch(captureException);
  }

  /** All notices to come, the next one first. */
  async getScheduled(feature?: string): Promise<ScheduledNotice[]> {
    await this.last;
    return (this.held ?? []).filter(
      notice => isToCome(notice) && (feature === undefined || notice.feature === feature),
    );
  }

  /** Whether a session that has ended by itself took some along, or left some that come to an end. A login brings others. */
  async needLogin(): Promise<boolean> {
    return (await this.outliveSession()) || Boolean(await this.store.get('notices-needLogin'));
  }

  /** Whether some are to come with or without a session. */
  async outliveSession(): Promise<boolean> {
    return (await this.getScheduled()).some(outlivesSession);
  }

  async findOrCreateChannel(channel: phone.NotificationChannel): Promise<void> {
    if (this.channels.has(channel.id)) return;
    await phone.createChannel(channel);
    this.channels.add(channel.id);
  }

  /** Asks Android's customers once to let notices come on time; elsewhere they do. */
  async askForExactTimes(): Promise<void> {
    const key = 'notices-exactTimesAsked';
    if ((await phone.canBeExact()) || (await this.store.get(key))) return;
    await this.store.set(key, true).catch(captureException);
    const { general, userPermissions } = Localized.strings;
    systemAlert('', userPermissions.exactTimes, [
      { text: general.cancel },
      { text: general.activate, onPress: () => void phone.askToBeExact().catch(captureException) },
    ]);
  }

  private async leave(hasExpired: boolean): Promise<void> {
    const hadSome = (await this.getScheduled()).length > 0;
    if (hasExpired) await this.cancelWhere(notice => !outlivesSession(notice));
    else await this.cancelAllNotifications();
    await this.store.set('notices-needLogin', hasExpired && hadSome);
  }

  private async cancelWhere(isGone: (notice: ScheduledNotice) => boolean): Promise<void> {
    await this.change(held => (held.some(isGone) ? held.filter(notice => !isGone(notice)) : held));
    // What is shown already keeps nobody from what they asked for.
    await this.dismissWhere(isGone).catch(captureException);
  }

  private async dismissWhere(isGone: (notice: ScheduledNotice) => boolean): Promise<void> {
    for (const shown of await phone.getShown()) {
      const notice = fromPhone(shown);
      if (notice && isGone(notice)) await phone.dismiss(shown.id);
    }
  }

  /** Without an edit the phone is told anew, as after a return to the app. */
  private change(edit?: Edit): Promise<void> {
    this.last = this.last.then(() => this.apply(edit)).catch(captureException);
    return this.last;
  }

  private async apply(edit?: Edit): Promise<void> {
    this.held ??= (await this.read()) ?? (await this.askPhone());
    const edited = edit ? edit(this.held) : this.held;
    if (edit && edited === this.held) return;
    this.held = dropOver(edited).sort((one, other) => one.time - other.time);
    // Telling the phone takes a while. Whoever closes the app meanwhile gets the rest at the next start.
    await this.keep().catch(captureException);
    await this.handOver(this.held);
    // Android shows a few dozen at most, and drops what comes next without a sound.
    await this.dismissWhere(isOutdated).catch(captureException);
  }

  private async read(): Promise<ScheduledNotice[] | undefined> {
    try {
      const kept = await this.store.get<KeptNotices>('notices-scheduled');
      return kept ? unpack(kept) : undefined;
    } catch (error) {
      captureException(error);
      return undefined;
    }
  }

  /** After an upgrade of the app the phone alone knows what it was to show. */
  private async askPhone(): Promise<ScheduledNotice[]> {
    const scheduled = await phone.getScheduled();
    return scheduled.flatMap(notification => fromPhone(notification) ?? []);
  }

  private async keep(): Promise<void> {
    const notices = pack(this.held ?? []);
    const text = JSON.stringify(notices);
    if (text === this.kept) return;
    this.kept = undefined;
    try {
      await this.store.set('notices-scheduled', notices);
      this.kept = text;
    } catch (error) {
      captureException(error);
      // An old list would bring back what was taken away.
      await this.store.remove('notices-scheduled');
    }
  }

  /** Android forgets alarms when the app is stopped by force, or restarts without it, and its list doesn't tell. */
  private readonly mayBeForgotten = ({ id }: phone.ScheduledNotification) =>
    Platform.OS === 'android' && !this.settled.has(id);

  /** Makes the phone's list what it should be: the nearest notices, at exact times if the customer allows that. */
  private async handOver(notices: ScheduledNotice[]): Promise<void> {
    const isExact = await phone.canBeExact();
    const nearest = await chooseNearest(notices);
    const wanted = new Map(nearest.map(notice => [phoneId(notice), toNotification(notice, isExact)]));
    const there = new Map((await phone.getScheduled()).map(held => [held.id, held]));
    const texts = new Set([...notices.filter(isDue), ...nearest].map(({ kind }) => kind.text));
    // What is due now still comes, unless its kind was taken away.
    const isLate = (held: phone.ScheduledNotification) => isDue(held) && texts.has(held.body);
    for (const held of there.values()) {
      // It is due, but wouldn't come: a later notice has the same id, or Android has forgotten its alarm. So it is shown at once.
      if (isLate(held) && (wanted.has(held.id) || this.mayBeForgotten(held)))
        await phone.show({ ...held, id: `${held.id}/late` }).catch(captureException);
    }
    const gone = [...there.values()]
      .filter(held => !wanted.has(held.id) && (!isLate(held) || this.mayBeForgotten(held)))
      .map(({ id }) => id);
    const isKnown = (notification: phone.ScheduledNotification) =>
      JSON.stringify(there.get(notification.id)) === JSON.stringify(notification);
    const coming = [...wanted.values()].filter(notification => !isKnown(notification));
    for (const { kind } of nearest) await this.findOrCreateChannel(kind.channel);
    if (gone.length + coming.length > 0) {
      // One by one, hundreds would keep a log-out waiting. But an iPhone might then take away what comes right after it.
      const isAll = coming.length === 0 && gone.length === there.size;
      await this.tellPhone(isAll ? 'all' : gone, coming);
    }
    for (const id of gone) this.settled.add(id);
    this.setAgain([...wanted.values()].filter(isKnown));
  }

  private async tellPhone(gone: string[] | 'all', coming: phone.ScheduledNotification[]): Promise<void> {
    for (const refusal of await phone.reschedule(gone, coming)) captureException(refusal);
    for (const { id } of coming) this.settled.add(id);
  }

  /** The nearest first, and the others after what has been asked for by then. */
  private setAgain(known: phone.ScheduledNotification[]): void {
    const set = async () => {
      const forgotten = known.filter(this.mayBeForgotten);
      if (forgotten.length === 0) return;
      await this.tellPhone([], forgotten.slice(0, PORTION));
      this.setAgain(forgotten);
    };
    this.last = this.last.then(set).catch(captureException);
  }
}

function toNotification(notice: ScheduledNotice, isExact: boolean): phone.ScheduledNotification {
  const { feature, time, kind } = notice;
  const { title, text: body, channel, category, actions, ...rest } = kind;
  const data = { feature, channel, ...rest, isExact };
  const isUrgent = kind.isDose;
  return { id: phoneId(notice), title, body, time, channelId: channel.id, category, actions, isUrgent, data };
}
