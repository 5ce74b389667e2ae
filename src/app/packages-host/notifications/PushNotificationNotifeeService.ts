import type { LocalNotification } from '@zq-bc/ports';
import { randomUUID } from 'expo-crypto';
import { Platform } from 'react-native';
import { Container } from '~/app/core/container';
import { LocalNotifications, type ScheduledNotice } from '~/app/core/push';
import * as localNotifications from '~/platform/localNotifications';

/** A context names its feature first ("adherence/home-adherence"); the host's own notices of the feature go with it. */
const featureOf = (context: string) => context.split('/')[0] ?? context;

/** The packages' local notifications. Each belongs to a feature's context, its `mainComponent`. */
export class PushNotificationNotifeeService {
  private readonly notices = Container.get(LocalNotifications);

  constructor() {
    void this.handlePermissions();
  }

  async handlePermissions(): Promise<void> {
    if (Platform.OS === 'ios') await localNotifications.requestPermission();
  }

  cancelAllNotifications(context: string): Promise<void> {
    return this.notices.cancel(featureOf(context));
  }

  getAllNotifications(context: string): Promise<ScheduledNotice[]> {
    return this.notices.getScheduled(featureOf(context));
  }

  createNotification({ title, description, timestamp, data }: LocalNotification): Promise<void> {
    const { boundedContext: mainComponent, displayName: name } = data;
    const channel = { id: mainComponent, name };
    const notice = { id: randomUUID(), title, text: description, time: timestamp, channel, mainComponent };
    return this.notices.schedule(featureOf(mainComponent), [notice]);
  }
}
