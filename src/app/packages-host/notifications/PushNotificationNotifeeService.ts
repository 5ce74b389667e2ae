import type { LocalNotification } from '@zq-bc/ports';
import { Platform } from 'react-native';
import * as localNotifications from '~/platform/localNotifications';
import { openAdherence } from './openAdherence';

/** A new channel is in place only some time after the phone has taken it. */
const CHANNEL_DELAY = 200;

/** The packages' local notifications. Each belongs to a feature's context, its `mainComponent`. */
export class PushNotificationNotifeeService {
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

  handleBackgroundEvent(): void {
    // The press that started the app is reported at once; the links open what it asks for.
    let isStarting = true;
    localNotifications.onPress(({ notification }) => {
      if (!isStarting && belongsTo(notification, 'adherence')) openAdherence();
    });
    isStarting = false;
  }

  async cancelAllNotifications(context: string): Promise<void> {
    for (const notification of await this.getAllNotifications(context)) {
      await localNotifications.cancel(notification.id);
    }
    for (const notification of await localNotifications.getShown()) {
      if (belongsTo(notification, context)) await localNotifications.dismiss(notification.id);
    }
  }

  async getAllNotifications(context: string): Promise<localNotifications.LocalNotification[]> {
    const scheduled = await localNotifications.getScheduled();
    return scheduled.filter(notification => belongsTo(notification, context));
  }

  async findOrCreateChannel({ boundedContext, displayName }: LocalNotification['data']): Promise<string> {
    if (!(await localNotifications.hasChannel(boundedContext))) {
      await localNotifications.createChannel({ id: boundedContext, name: displayName });
      await new Promise(resolve => setTimeout(resolve, CHANNEL_DELAY));
    }
    return boundedContext;
  }

  async createNotification({ title, description, timestamp, data }: LocalNotification): Promise<void> {
    const channelId = await this.findOrCreateChannel(data);
    const id = Math.random().toString(16).slice(4);
    const notification = {
      id,
      title,
      body: description,
      data: { mainComponent: data.boundedContext },
      channelId,
    };
    await localNotifications.schedule(notification, new Date(timestamp));
  }
}

function belongsTo({ data }: localNotifications.LocalNotification, context: string): boolean {
  return String(data?.mainComponent ?? '').includes(context);
}
