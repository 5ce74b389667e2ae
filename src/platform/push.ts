import * as Notifications from 'expo-notifications';
import { defineTask, isTaskRegisteredAsync } from 'expo-task-manager';
import { AppState } from 'react-native';
import {
  fromRequest,
  isForBackground,
  isRemote,
  type NotificationPress,
  pressFrom,
} from './localNotifications';

export interface RemoteMessage {
  data?: Record<string, unknown>;
  title?: string;
  body?: string;
}

/** Where the phone hands over what happens while the app isn't in front, also when it isn't running. */
const BACKGROUND_TASK = 'RNFirebaseBackgroundNotificationAction';

const TOKEN_LIMIT = 5_000;

interface BackgroundHandlers {
  onBackgroundMessage(message: RemoteMessage): void;
  /** A button of a notification was pressed. */
  onBackgroundPress(press: NotificationPress): Promise<void>;
}

let wakeUp: (() => Promise<BackgroundHandlers>) | undefined;

// Phones run this file before anything else when the app was closed, and ask for the task at once.
defineTask<Notifications.NotificationTaskPayload>(BACKGROUND_TASK, async ({ data }) => {
  if (AppState.currentState === 'active') return;
  if ('actionIdentifier' in data) {
    const press = pressFrom(data);
    if (isForBackground(press)) await (await wakeUp?.())?.onBackgroundPress(press);
    return;
  }
  const { title, body } = (data.notification ?? {}) as Pick<RemoteMessage, 'title' | 'body'>;
  (await wakeUp?.())?.onBackgroundMessage({ data: data.data, title, body });
});

/** Whether messages may be shown without reserve; a provisional permission doesn't count. */
export async function isPermitted(): Promise<boolean> {
  const { granted, ios } = await Notifications.getPermissionsAsync();
  return ios ? ios.status === Notifications.IosAuthorizationStatus.AUTHORIZED : granted;
}

/** The address of this device for the back end's messages. iOS never answers while its push service is out of reach. */
export async function getPushToken(): Promise<string> {
  const limit = new Promise<never>((_, reject) =>
    setTimeout(() => reject(new Error('The push service gives no token')), TOKEN_LIMIT),
  );
  return (await Promise.race([Notifications.getDevicePushTokenAsync(), limit])).data;
}

/** Reports messages that arrive while the app is in front. */
export function onMessage(listener: (message: RemoteMessage) => void): void {
  Notifications.addNotificationReceivedListener(({ request }) => {
    if (isRemote(request)) listener(fromRequest(request));
  });
}

/** `start` gives whoever deals with it, and may have to set the app up first. */
export async function onBackground(start: () => Promise<BackgroundHandlers>): Promise<void> {
  wakeUp = start;
  if (!(await isTaskRegisteredAsync(BACKGROUND_TASK))) await Notifications.registerTaskAsync(BACKGROUND_TASK);
}
