import { Container } from '../container';
import { LocalNotifications } from './LocalNotifications';
import { PushNotificationService } from './PushNotificationService';

/** Asks the customer for what notices need to ring, and to ring on time. */
export async function askToRing(): Promise<void> {
  await Container.get(PushNotificationService).requestPermission();
  await Container.get(LocalNotifications).askForExactTimes();
}
