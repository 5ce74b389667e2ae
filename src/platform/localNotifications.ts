import * as Notifications from 'expo-notifications';
import { AppState, Platform } from 'react-native';

export interface NotificationButton {
  label: string;
  /** Leads to a page; others work with the app closed too, except on iPhones. */
  opensApp?: boolean;
  /** Does nothing but take the notification away. */
  isEnd?: boolean;
}

export interface LocalNotification {
  id: string;
  title: string;
  body: string;
  data?: Record<string, unknown>;
  /** The Android channel to post on; notifications with buttons also share these under this id. */
  channelId?: string;
  /** What iPhones know it by when it has no buttons. */
  category?: string;
  actions?: NotificationButton[];
  /** iPhones show it at once, also while a focus or their summary holds others back. */
  isUrgent?: boolean;
}

export interface ScheduledNotification extends LocalNotification {
  /** In milliseconds since the epoch. */
  time: number;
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
  /** Whether that button does its work without leading anywhere. */
  needsNoPage?: boolean;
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

/** What triggered a message of the back end; nothing for the app's own notifications. */
function remoteTrigger({ trigger }: Notifications.NotificationRequest) {
  return trigger !== null && 'type' in trigger && trigger.type === 'push' ? trigger : undefined;
}

export const isRemote = (request: Notifications.NotificationRequest) => remoteTrigger(request) !== undefined;

/** As the phone hands it over: Android gives a local notification's data as text to what runs in the background. */
type Content = Notifications.NotificationContent & { dataString?: string };

export function fromRequest(request: Notifications.NotificationRequest): LocalNotification {
  const content = request.content as Content;
  const { title, body } = content;
  // An iPhone gives what a message of the back end carries with its trigger, and only a part of it as its data.
  const received = remoteTrigger(request)?.payload ?? content.data ?? JSON.parse(content.dataString ?? '{}');
  if (!isRemote(request) && typeof received.notification === 'string')
    return JSON.parse(received.notification);
  return { id: request.identifier, title: title ?? '', body: body ?? '', data: received };
}

const categories = new Map<string, Promise<unknown>>();

/** Notifications with the same buttons share a category, which the phone is told of once. */
async function toCategory({ channelId, category, actions }: LocalNotification): Promise<string | undefined> {
  if (!actions || !channelId) return category;
  // Phones take no "-" in this name.
  const name = channelId.replace(/\W/g, '_');
  const buttons = actions.map(({ label, opensApp = false, isEnd = false }) => ({
    identifier: label,
    buttonTitle: label,
    // iPhones stop an app that isn't in front as soon as they have told it of the press, before it has done anything.
    options: { opensAppToForeground: opensApp || (Platform.OS === 'ios' && !isEnd) },
  }));
  const key = JSON.stringify([name, buttons]);
  const told = categories.get(key) ?? Notifications.setNotificationCategoryAsync(name, buttons);
  categories.set(key, told);
  await told.catch(error => {
    categories.delete(key);
    throw error;
  });
  return name;
}

async function post(
  notification: LocalNotification,
  trigger: Notifications.NotificationTriggerInput,
): Promise<void> {
  const { id, title, body } = notification;
  const categoryIdentifier = await toCategory(notification);
  // As text it comes back just as it went, from either system.
  const data = { notification: JSON.stringify(notification) };
  const interruptionLevel = notification.isUrgent ? ('timeSensitive' as const) : undefined;
  const content = { title, body, data, sound: 'default', categoryIdentifier, interruptionLevel };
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

export function show(notification: LocalNotification): Promise<void> {
  return post(notification, notification.channelId ? { channelId: notification.channelId } : null);
}

const schedule = (notification: ScheduledNotification): Promise<void> => {
  const { time: date, channelId } = notification;
  const type = Notifications.SchedulableTriggerInputTypes.DATE;
  return post(notification, { type, date, channelId, delivery: 'alarmClock' });
};

/**
 * Takes some notifications out of the schedule, by their ids, and puts others in, each at exactly its time where the
 * customer allows that (`canBeExact`). Gives why some were refused; they keep no other from coming.
 */
export async function reschedule(
  gone: string[] | 'all',
  coming: ScheduledNotification[],
): Promise<unknown[]> {
  const cancelled =
    gone === 'all'
      ? [Notifications.cancelAllScheduledNotificationsAsync()]
      : gone.map(id => Notifications.cancelScheduledNotificationAsync(id));
  const ends = [
    ...(await Promise.allSettled(cancelled)),
    ...(await Promise.allSettled(coming.map(schedule))),
  ];
  return ends.flatMap(end => (end.status === 'rejected' ? [end.reason] : []));
}

export async function getScheduled(): Promise<ScheduledNotification[]> {
  const scheduled = await Notifications.getAllScheduledNotificationsAsync();
  return scheduled.map(fromRequest) as ScheduledNotification[];
}

/** Android asks the customer before an app may ring at an exact time; otherwise it comes some minutes late. */
export async function canBeExact(): Promise<boolean> {
  return (await Notifications.getExactAlarmPermissionsAsync()).granted;
}

/** Opens the phone's page for it, and answers when the customer is back. */
export async function askToBeExact(): Promise<boolean> {
  return (await Notifications.requestExactAlarmPermissionsAsync()).granted;
}

/** Those that still lie in the phone's list. */
export async function getShown(): Promise<LocalNotification[]> {
  return (await Notifications.getPresentedNotificationsAsync()).map(({ request }) => fromRequest(request));
}

/** Takes a notification that was shown out of the phone's list. */
export function dismiss(id: string): Promise<void> {
  return Notifications.dismissNotificationAsync(id);
}

export function dismissAll(): Promise<void> {
  return Notifications.dismissAllNotificationsAsync();
}

export function pressFrom(response: Notifications.NotificationResponse): NotificationPress {
  const { actionIdentifier } = response;
  const notification = fromRequest(response.notification.request);
  const button = notification.actions?.find(({ label }) => label === actionIdentifier);
  return {
    notification,
    action: actionIdentifier === Notifications.DEFAULT_ACTION_IDENTIFIER ? undefined : actionIdentifier,
    needsNoPage: button && !button.opensApp,
    foreground: AppState.currentState === 'active',
  };
}

/** Whether a press belongs to the background task of `push`: a button on Android, while the app isn't in front. */
export function isForBackground({ needsNoPage = false, foreground }: NotificationPress): boolean {
  return Platform.OS === 'android' && needsNoPage && !foreground;
}

/** Reports every press on a notification, local or remote, also the one that started the app. */
export function onPress(listener: (press: NotificationPress) => void): () => void {
  let last = '';
  const report = (response: Notifications.NotificationResponse) => {
    // Phones may report the press that started the app twice.
    const { actionIdentifier, notification } = response;
    const id = [notification.request.identifier, notification.date, actionIdentifier].join();
    if (id === last) return;
    last = id;
    const press = pressFrom(response);
    if (!isForBackground(press)) listener(press);
  };
  const startedBy = Notifications.getLastNotificationResponse();
  if (startedBy) {
    // Else it would count once more when the app's code starts anew.
    Notifications.clearLastNotificationResponse();
    report(startedBy);
  }
  const subscription = Notifications.addNotificationResponseReceivedListener(report);
  return () => subscription.remove();
}
