import { AppState, Platform } from 'react-native';
import * as phone from '~/platform/localNotifications';
import { systemAlert } from '~/platform/systemAlert';
import { Container } from '../container';
import { resetWithCustomer } from '../customerState';
import { captureException } from '../logging';
import { LocalDataSource } from '../storage';
import { Localized, loadStrings } from '../texts';

/** What a feature has shown at some time. */
export interface Notice {
  /** Its name among the feature's notices. */
  id: string;
  title: string;
  text: string;
  /** In milliseconds since the epoch. */
  time: number;
  /** What the phone's settings call notices of this kind, so that customers can silence them. */
  channel: { id: string; name: string };
  /** The screens that it belongs to, for those who open it. */
  mainComponent?: string;
  /** The record that it tells of. */
  userInfo?: Record<string, unknown>;
  actions?: phone.NotificationButton[];
}

export interface ScheduledNotice extends Notice {
  feature: string;
}

/** What phones keep: iOS drops every notice after the 64th, Android refuses the 501st alarm. */
const LIMIT = Platform.OS === 'ios' ? 64 : 450;

const phoneId = ({ feature, id }: ScheduledNotice) => `${feature}/${id}`;

/**
 * Owns the notices of all features. It remembers all of them and hands the phone the nearest, those beyond its limit when
 * the app is opened again. They go with the customer.
 */
export class LocalNotifications {
  private readonly store = Container.get(LocalDataSource);
  private readonly channels = new Set<string>();
  /** Changes happen one after the other. */
  private last: Promise<void> = Promise.resolve();

  constructor() {
    resetWithCustomer(() => this.cancelAllNotifications());
    AppState.addEventListener('change', state => {
      if (state === 'active') void this.change(notices => notices);
    });
    void this.change(notices => notices);
  }

  /** Adds notices; one with a known id takes the other's place. Those whose time is over are left out. */
  schedule(feature: string, notices: Notice[]): Promise<void> {
    const ids = new Set(notices.map(({ id }) => id));
    return this.change(held => [
      ...held.filter(notice => notice.feature !== feature || !ids.has(notice.id)),
      ...notices.map(notice => ({ ...notice, feature })),
    ]);
  }

  /** The feature has these notices from now on, and of its earlier ones only those that are to be kept. */
  replace(
    feature: string,
    notices: Notice[],
    isKept: (notice: Notice) => boolean = () => false,
  ): Promise<void> {
    return this.change(held => [
      ...held.filter(notice => notice.feature !== feature || isKept(notice)),
      ...notices.map(notice => ({ ...notice, feature })),
    ]);
  }

  /** Cancels the feature's notices, or only those that are meant, and takes them out of the phone's list. */
  async cancel(feature: string, isMeant: (notice: Notice) => boolean = () => true): Promise<void> {
    const isGone = (notice: ScheduledNotice) => notice.feature === feature && isMeant(notice);
    await this.change(held => held.filter(notice => !isGone(notice)));
    for (const { id, data } of await phone.getShown()) {
      if (data?.feature && isGone(data as unknown as ScheduledNotice)) await phone.dismiss(id);
    }
  }

  /** For the log-out, which does so by itself. */
  async cancelAllNotifications(): Promise<void> {
    await this.change(() => []);
    await phone.dismissAll();
  }

  /** All notices to come, the next one first. */
  async getScheduled(feature?: string): Promise<ScheduledNotice[]> {
    await this.last;
    const notices = await this.read();
    return feature === undefined ? notices : notices.filter(notice => notice.feature === feature);
  }

  /** Asks Android's customers once to let notices come on time; elsewhere they do. */
  async askForExactTimes(): Promise<void> {
    const key = 'notices-exactTimesAsked';
    if ((await phone.canBeExact()) || (await this.store.get(key))) return;
    await this.store.set(key, true);
    const { general, userPermissions } = Localized.strings;
    systemAlert('', userPermissions.exactTimes, [
      { text: general.cancel },
      { text: general.activate, onPress: () => void phone.askToBeExact().catch(captureException) },
    ]);
  }

  private async read(): Promise<ScheduledNotice[]> {
    const notices = (await this.store.get<ScheduledNotice[]>('notices-scheduled')) ?? [];
    return notices.filter(({ time }) => time >= Date.now());
  }

  private change(edit: (notices: ScheduledNotice[]) => ScheduledNotice[]): Promise<void> {
    this.last = this.last
      .then(async () => {
        const notices = edit(await this.read())
          .filter(({ time }) => time >= Date.now())
          .sort((one, other) => one.time - other.time);
        if (notices.length) await this.store.set('notices-scheduled', notices);
        else await this.store.remove('notices-scheduled');
        await this.handOver(notices);
      })
      .catch(captureException);
    return this.last;
  }

  /** Makes the phone's list what it should be: the nearest notices, at exact times if the customer allows that. */
  private async handOver(notices: ScheduledNotice[]): Promise<void> {
    const isExact = await phone.canBeExact();
    const nearest = notices.length > LIMIT ? await cutShort(notices) : notices;
    const wanted = new Map(
      nearest.map(notice => {
        const { title, text: body, time, channel, actions } = notice;
        const data = { ...notice, isExact };
        return [
          phoneId(notice),
          { id: phoneId(notice), title, body, time, channelId: channel.id, actions, data },
        ];
      }),
    );
    const there = new Map((await phone.getScheduled()).map(held => [held.id, JSON.stringify(held)]));
    for (const id of there.keys()) if (!wanted.has(id)) await phone.cancel(id);
    for (const { channel } of nearest) await this.createChannel(channel);
    for (const [id, notification] of wanted) {
      // One that the phone refuses keeps no other from ringing.
      if (there.get(id) !== JSON.stringify(notification))
        await phone.schedule(notification).catch(captureException);
    }
  }

  private async createChannel(channel: Notice['channel']): Promise<void> {
    if (this.channels.has(channel.id)) return;
    this.channels.add(channel.id);
    await phone.createChannel(channel);
  }
}

/** As many as the phone takes; with the last of them the customer is asked to come back for the others. */
async function cutShort(notices: ScheduledNotice[]): Promise<ScheduledNotice[]> {
  const nearest = notices.slice(0, LIMIT - 1);
  await loadStrings();
  const { reactivateReceiveReminders: title, accessYourTreatmentToContinue: text } =
    Localized.strings.adherence.homeAdherence;
  const { feature, time, channel, mainComponent } = nearest[LIMIT - 2] as ScheduledNotice;
  return [...nearest, { id: 'come-back', title, text, feature, time, channel, mainComponent }];
}
