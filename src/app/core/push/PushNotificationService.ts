import dayjs from 'dayjs';
import { randomUUID } from 'expo-crypto';
import * as localNotifications from '~/platform/localNotifications';
import * as marketingCloud from '~/platform/marketingCloud';
import * as push from '~/platform/push';
import { ANALYTICS_STRINGS, AnalyticsService } from '../analytics';
import { Container } from '../container';
import { captureException } from '../logging';
import { Localized } from '../texts';
import { type OpenedNotification, runOpenHandlers } from './openHandlers';

const LAST_LOGIN = 'DT_ULTIMO_LOGIN_APP';

/** Gives a started app the time to show its first page. */
const OPENING_DELAY = 1500;

const { NOTIFICATION_OPENED, NOTIFICATION_RECEIVED } = ANALYTICS_STRINGS.NOTIFICATIONS;

/** A reminder's notification, to be shown at several times. */
export interface LocalNotificationRequest {
  id: number;
  title: string;
  message: string;
  /** The reminder. */
  userInfo: Record<string, unknown>;
  /** On Android; iOS calls it `category`. */
  channelId?: string;
  category?: string;
  actions?: string[];
  allowWhileIdle?: boolean;
}

/** The messages that are counted, and shown also while the app is in front. */
const isFlagged = (data?: Record<string, unknown>) => data?.flag === 'zolt' || data?.flag === 'adherence';

/** One number for each reminder, kind and position; it ends in the position. */
function scheduledId(reminderId: number, category: string | undefined, position: number): number {
  const isRebuy = category === Localized.strings.reminder.notification.reminderRebuyCategoryId;
  return (reminderId * 10 + (isRebuy ? 2 : 1)) * 10_000 + position;
}

/** Receives the back end's messages, schedules local notifications and keeps the marketing service informed. */
export class PushNotificationService {
  private readonly analytics = Container.get(AnalyticsService);

  constructor() {
    push.onMessage(message => {
      this.countFlagged(NOTIFICATION_RECEIVED, message.data);
      if (isFlagged(message.data)) void this.show(message);
    });
    push.onBackground({
      onMessage: ({ data }) => this.countFlagged(NOTIFICATION_RECEIVED, data),
      onAction: press => this.handleNotificationOpened(openedBy(press)),
    });
    localNotifications.onPress(press => this.onReceiveNotification(press));
  }

  checkPermission(): Promise<boolean> {
    return push.isPermitted();
  }

  requestPermission(): Promise<boolean> {
    return localNotifications.requestPermission();
  }

  onReceiveNotification(press: localNotifications.NotificationPress): void {
    const open = () => this.handleNotificationOpened(openedBy(press)).catch(captureException);
    if (press.foreground) void open();
    else setTimeout(open, OPENING_DELAY);
  }

  async handleNotificationOpened(notification: OpenedNotification): Promise<void> {
    this.countFlagged(NOTIFICATION_OPENED, notification.data);
    this.analytics.sendEvent(NOTIFICATION_OPENED);
    await runOpenHandlers(notification);
  }

  /** Shows the notification at each of the times; a place without one is skipped. */
  schedule(request: LocalNotificationRequest, dates: (Date | null | undefined)[]): void {
    const { id, title, message: body, actions, userInfo } = request;
    const channelId = request.channelId ?? request.category;
    dates.forEach((date, position) => {
      if (!date) return;
      const notification = {
        id: String(scheduledId(id, channelId, position)),
        title,
        body,
        data: { ...userInfo, reminderId: id },
        channelId,
        actions,
      };
      localNotifications.schedule(notification, date).catch(captureException);
    });
  }

  /** Cancels what is scheduled for the reminder, of every kind. */
  async cancel(reminderId: number): Promise<void> {
    const scheduled = await localNotifications.getScheduled();
    const own = scheduled.filter(({ data }) => String(data?.reminderId) === String(reminderId));
    await Promise.all(own.map(({ id }) => localNotifications.cancel(id)));
  }

  removeNotification(id: number | string): void {
    void localNotifications.dismiss(String(id));
  }

  cancelAllNotifications(): void {
    void localNotifications.cancelAll();
  }

  createChannelAndroid(id: string, name: string, description: string): void {
    void localNotifications.createChannel({ id, name, description });
  }

  /** Tells the marketing service who just logged in. */
  followCustomer(contactKey?: string | null): void {
    if (!contactKey) return;
    this.setUserId(contactKey);
    this.enablePush();
    this.setUserLastLoginDate();
  }

  setUserId(contactKey: string): void {
    marketingCloud.setContactKey(contactKey);
  }

  enablePush(): void {
    marketingCloud.setPushEnabled(true);
  }

  disablePush(): void {
    marketingCloud.setPushEnabled(false);
  }

  setUserLastLoginDate(): void {
    marketingCloud.setAttribute(LAST_LOGIN, dayjs().format('YYYY-MM-DD HH:mm:ss'));
  }

  clearAppLastLoginDate(): void {
    marketingCloud.clearAttribute(LAST_LOGIN);
  }

  private countFlagged(event: string, data?: Record<string, unknown>): void {
    if (isFlagged(data) && data?.analytics) this.analytics.sendEvent(`${event}_${data.analytics}`);
  }

  private async show({ title = '', body = '', data }: push.RemoteMessage): Promise<void> {
    await localNotifications.show({ id: randomUUID(), title, body, data }).catch(captureException);
  }
}

function openedBy({ notification, action }: localNotifications.NotificationPress): OpenedNotification {
  const { title, body, data = {}, channelId: category } = notification;
  return { title, body, data, category, action };
}
