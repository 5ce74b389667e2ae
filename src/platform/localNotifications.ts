import * as Notifications from 'expo-notifications';
import { AppState, Platform } from 'react-native';

export interface LocalNotification {
  id: string;
  title: string;
  body: string;
  data?: Record<string, unknown>;
  /** The Android channel to post on; notifications with action buttons also share these under this id. */
  channelId?: string;
  /** Labels of the buttons below the text. Pressing one doesn't open the app. */
  actions?: string[];
}

export interface NotificationChannel {
  id: string;
  name: string;
  description?: string;
}

export interface NotificationPress {
  notification: LocalNotification;
  /** Label of the pressed button; missing when the notification itself was pressed. */
  action?: string;
  /** Whether the app was in front. */
  foreground: boolean;
}

// Remote messages are shown by the app itself, as local ones, so the system shows none of its own in front of it.
Notifications.setNotificationHandler({
  handleNotification: async ({ request }) => {
    const isLocal = !isRemote(request);
    return {
      shouldShowBanner: isLocal,
      shouldShowList: isLocal,
      shouldPlaySound: isLocal,
      shouldSetBadge: false,
    };
  },
});

function isRemote({ trigger }: Notifications.NotificationRequest): boolean {
  return trigger !== null && 'type' in trigger && trigger.type === 'push';
}

function fromRequest({ identifier, content }: Notifications.NotificationRequest): LocalNotification {
  return {
    id: identifier,
    title: content.title ?? '',
    body: content.body ?? '',
    data: content.data,
    channelId: content.categoryIdentifier ?? undefined,
  };
}

async function post(
  { id, title, body, data, channelId, actions }: LocalNotification,
  trigger: Notifications.NotificationTriggerInput,
): Promise<void> {
  if (channelId && actions?.length) {
    const buttons = actions.map(label => ({
      identifier: label,
      buttonTitle: label,
      options: { opensAppToForeground: false },
    }));
    await Notifications.setNotificationCategoryAsync(channelId, buttons);
  }
  const content = { title, body, data, sound: 'default', categoryIdentifier: channelId };
  await Notifications.scheduleNotificationAsync({ identifier: id, content, trigger });
}

export async function requestPermission(): Promise<boolean> {
  return (await Notifications.requestPermissionsAsync()).granted;
}

/** Android only: notifications are posted on channels, which the customer can silence one by one. */
export async function createChannel({ id, name, description }: NotificationChannel): Promise<void> {
  await Notifications.setNotificationChannelAsync(id, {
    name,
    description,
    sound: 'default',
    importance: Notifications.AndroidImportance.HIGH,
    lockscreenVisibility: Notifications.AndroidNotificationVisibility.PUBLIC,
    enableVibrate: true,
  });
}

export async function hasChannel(id: string): Promise<boolean> {
  return (await Notifications.getNotificationChannelAsync(id)) !== null;
}

export function show(notification: LocalNotification): Promise<void> {
  return post(notification, notification.channelId ? { channelId: notification.channelId } : null);
}

export function schedule(notification: LocalNotification, date: Date): Promise<void> {
  const type = Notifications.SchedulableTriggerInputTypes.DATE;
  return post(notification, { type, date, channelId: notification.channelId });
}

export async function getScheduled(): Promise<LocalNotification[]> {
  return (await Notifications.getAllScheduledNotificationsAsync()).map(fromRequest);
}

/** Those that still lie in the phone's list. */
export async function getShown(): Promise<LocalNotification[]> {
  return (await Notifications.getPresentedNotificationsAsync()).map(({ request }) => fromRequest(request));
}

export function cancel(id: string): Promise<void> {
  return Notifications.cancelScheduledNotificationAsync(id);
}

export function cancelAll(): Promise<void> {
  return Notifications.cancelAllScheduledNotificationsAsync();
}

/** Takes a notification that was shown out of the phone's list. */
export function dismiss(id: string): Promise<void> {
  return Notifications.dismissNotificationAsync(id);
}

export function dismissAll(): Promise<void> {
  return Notifications.dismissAllNotificationsAsync();
}

export function pressFrom({
  notification,
  actionIdentifier,
}: Notifications.NotificationResponse): NotificationPress {
  const isButton = actionIdentifier !== Notifications.DEFAULT_ACTION_IDENTIFIER;
  return {
    notification: fromRequest(notification.request),
    action: isButton ? actionIdentifier : undefined,
    foreground: AppState.currentState === 'active',
  };
}

/**
 * Reports every press on a notification, local or remote, also the one that started the app. Android hands buttons
 * pressed while the app isn't in front to the background task of `push` instead.
 */
export function onPress(listener: (press: NotificationPress) => void): () => void {
  const report = (response: Notifications.NotificationResponse) => {
    const press = pressFrom(response);
    const isForTask = Platform.OS === 'android' && press.action !== undefined && !press.foreground;
    if (!isForTask) listener(press);
  };
  const startedBy = Notifications.getLastNotificationResponse();
  if (startedBy) report(startedBy);
  const subscription = Notifications.addNotificationResponseReceivedListener(report);
  return () => subscription.remove();
}
