import { clock } from '@zq-bc/ports';
import { randomUUID } from 'expo-crypto';
import * as localNotifications from '~/platform/localNotifications';
import * as marketingCloud from '~/platform/marketingCloud';
import * as push from '~/platform/push';
import { Container } from '../container';
import { captureException } from '../logging';
import { Navigation } from '../navigation';
import { Localized } from '../texts';
import { LocalNotifications } from './LocalNotifications';
import type { Notice } from './Notice';
import { type OpenedNotification, runOpenHandlers } from './openHandlers';
import { isFlagged, pushEvents } from './pushEvents';

const LAST_LOGIN = 'DT_ULTIMO_LOGIN_APP';

/** Gives an app that comes to the front the time to show itself. */
const OPENING_DELAY = 1500;

/** What the notices of product reminders belong to. */
export const REMINDERS = 'reminders';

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

/** A reminder's notices, one for each time; a place without one is skipped. */
export function toNotices(request: LocalNotificationRequest, dates: (Date | null | undefined)[]): Notice[] {
  const { id: reminderId, title, message: text, userInfo } = request;
  const { rebuyText, closestStoreText, stopText, reminderCategoryId } =
    Localized.strings.reminder.notification;
  const category = request.channelId ?? request.category ?? REMINDERS;
  const kind = {
    title,
    text,
    channel: { id: category, name: title },
    isDose: category === reminderCategoryId,
    userInfo: { ...userInfo, reminderId },
    actions: request.actions?.map(label => ({
      label,
      opensApp: label === rebuyText || label === closestStoreText,
      isEnd: label === stopText,
    })),
  };
  return dates.flatMap((date, position) =>
    date ? [{ id: `${reminderId}/${category}/${position}`, time: date.getTime(), kind }] : [],
  );
}

/** Receives the back end's messages, schedules local notifications and keeps the marketing service informed. */
export class PushNotificationService {
  private readonly notices = Container.get(LocalNotifications);

  constructor() {
    push.onMessage(message => {
      pushEvents.received(message.data);
      if (isFlagged(message.data)) void this.show(message);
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
    const open = () => this.onBackgroundPress(press).catch(captureException);
    // The press may have started the app.
    Navigation.whenReady(() => {
      // Who has put off a dose may leave at once.
      if (press.foreground || press.needsNoPage) void open();
      else setTimeout(open, OPENING_DELAY);
    });
  }

  onBackgroundMessage({ data }: push.RemoteMessage): void {
    pushEvents.received(data);
  }

  async onBackgroundPress(press: localNotifications.NotificationPress): Promise<void> {
    await this.handleNotificationOpened(openedBy(press));
    // Android leaves a notification in its list whose button was pressed. What failed can be pressed again.
    if (press.action) this.removeNotification(press.notification.id);
  }

  async handleNotificationOpened(notification: OpenedNotification): Promise<void> {
    pushEvents.opened(notification.data);
    await runOpenHandlers(notification);
  }

  /** Shows the notification at each of the times; a place without one is skipped. */
  schedule(request: LocalNotificationRequest, dates: (Date | null | undefined)[]): Promise<void> {
    return this.notices.schedule(REMINDERS, toNotices(request, dates));
  }

  /** Cancels what is scheduled for the reminder, of every kind. */
  cancel(reminderId: number): Promise<void> {
    return this.notices.cancel(
      REMINDERS,
      ({ kind }) => String(kind.userInfo?.reminderId) === String(reminderId),
    );
  }

  removeNotification(id: number | string): void {
    void localNotifications.dismiss(String(id));
  }

  cancelAllNotifications(): void {
    void this.notices.cancelAllNotifications();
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
    const now = clock.now();
    const local = new Date(now.getTime() - now.getTimezoneOffset() * 60_000);
    marketingCloud.setAttribute(LAST_LOGIN, local.toISOString().slice(0, 19).replace('T', ' '));
  }

  clearAppLastLoginDate(): void {
    marketingCloud.clearAttribute(LAST_LOGIN);
  }

  private async show({ title = '', body = '', data }: push.RemoteMessage): Promise<void> {
    await localNotifications.show({ id: randomUUID(), title, body, data }).catch(captureException);
  }
}

function openedBy({ notification, action }: localNotifications.NotificationPress): OpenedNotification {
  const { title, body, data = {} } = notification;
  const { feature, userInfo } = data as Pick<OpenedNotification, 'feature' | 'userInfo'>;
  return { title, body, data, feature, userInfo, action };
}
