import * as Notifications from 'expo-notifications';
import { defineTask, isTaskRegisteredAsync } from 'expo-task-manager';
import { AppState } from 'react-native';
import { type NotificationPress, pressFrom } from './localNotifications';

export interface RemoteMessage {
  data?: Record<string, unknown>;
  title?: string;
  body?: string;
}

/** Where the phone hands over what happens while the app isn't in front, also when it isn't running. */
const BACKGROUND_TASK = 'RNFirebaseBackgroundNotificationAction';

const TOKEN_LIMIT = 5_000;

interface BackgroundHandlers {
  onMessage(message: RemoteMessage): void;
  /** A button of a notification was pressed. */
  onAction(press: NotificationPress): Promise<void>;
}

let background: BackgroundHandlers | undefined;

defineTask<Notifications.NotificationTaskPayload>(BACKGROUND_TASK, async ({ data }) => {
  if (AppState.currentState === 'active') return;
  if ('actionIdentifier' in data) {
    await background?.onAction(pressFrom(data));
    return;
  }
  const { title, body } = (data.notification ?? {}) as Pick<RemoteMessage, 'title' | 'body'>;
  background?.onMessage({ data: data.data, title, body });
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
  Notifications.addNotificationReceivedListener(({ request: { trigger, content } }) => {
    const isRemote = trigger !== null && 'type' in trigger && trigger.type === 'push';
    if (!isRemote) return;
    listener({ data: content.data, title: content.title ?? undefined, body: content.body ?? undefined });
  });
}

export function onBackground(handlers: BackgroundHandlers): void {
  background = handlers;
  void isTaskRegisteredAsync(BACKGROUND_TASK).then(isRegistered =>
    isRegistered ? null : Notifications.registerTaskAsync(BACKGROUND_TASK),
  );
}
