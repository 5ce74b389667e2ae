import type { LocalNotification } from '@zq-bc/ports';
import { Platform } from 'react-native';
import { Container } from '~/app/core/container';
import { handleOpened, LocalNotifications, openDose, type ScheduledNotice } from '~/app/core/push';
import * as localNotifications from '~/platform/localNotifications';

/** A context names its feature first ("adherence/home-adherence"); the host's own notices of the feature go with it. */
const featureOf = (context: string) => context.split('/')[0] ?? context;

/** The packages' local notifications. Each belongs to a feature's context, its `mainComponent`. */
export class PushNotificationNotifeeService {
  private readonly notices = Container.get(LocalNotifications);

  constructor() {
    void this.initialize();
  }

  async initialize(): Promise<void> {
    await this.handlePermissions();
    this.handleBackgroundEvent();
  }

  async handlePermissions(): Promise<void> {
    if (Platform.OS === 'ios') await localNotifications.requestPermission();
  }

  /** Whoever presses a notice of the programme's gets into the programme. */
  handleBackgroundEvent(): void {
    handleOpened('adherenceNotificationHandler', openDose);
  }

  cancelAllNotifications(context: string): Promise<void> {
    return this.notices.cancel(featureOf(context));
  }

  getAllNotifications(context: string): Promise<ScheduledNotice[]> {
    return this.notices.getScheduled(featureOf(context));
  }

  async findOrCreateChannel({ boundedContext: id, displayName: name }: LocalNotification['data']) {
    await this.notices.findOrCreateChannel({ id, name });
    return id;
  }

  /** The same once more takes the first one's place. */
  async createNotification({ title, description, timestamp, data }: LocalNotification): Promise<void> {
    const { boundedContext: mainComponent, displayName: name } = data;
    const channel = { id: await this.findOrCreateChannel(data), name };
    const kind = { title, text: description, channel, mainComponent, category: 'quickActions' };
    const notice = { id: `${description}/${timestamp}`, time: timestamp, kind };
    await this.notices.schedule(featureOf(mainComponent), [notice]);
  }
}
