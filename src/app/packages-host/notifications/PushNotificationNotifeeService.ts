import type { LocalNotification } from '@zq-bc/ports';
import { randomUUID } from 'expo-crypto';
import { Platform } from 'react-native';
import { Container } from '~/app/core/container';
import { askToRing, LocalNotifications, type Notice, type ScheduledNotice } from '~/app/core/push';
import * as localNotifications from '~/platform/localNotifications';

/** A context names its feature first ("adherence/home-adherence"); the host's own notices of the feature go with it. */
const featureOf = (context: string) => context.split('/')[0] ?? context;

function toNotice({ title, description, timestamp, data }: LocalNotification, id: string): Notice {
  const { boundedContext: mainComponent, displayName: name } = data;
  const channel = { id: mainComponent, name };
  return { id, title, text: description, time: timestamp, channel, mainComponent };
}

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

  createNotification(notification: LocalNotification): Promise<void> {
    const feature = featureOf(notification.data.boundedContext);
    return this.notices.schedule(feature, [toNotice(notification, randomUUID())]);
  }

  async replaceNotifications(context: string, notifications: LocalNotification[]): Promise<void> {
    const notices = notifications.map((notification, position) => toNotice(notification, String(position)));
    await this.notices.replace(featureOf(context), notices);
    if (notices.length) await askToRing();
  }
}
