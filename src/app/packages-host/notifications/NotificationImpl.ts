import type { LocalNotification, Notifications } from '@zq-bc/ports';
import { Container } from '~/app/core/container';
import { PushNotificationNotifeeService } from './PushNotificationNotifeeService';

export class NotificationImpl implements Notifications {
  private readonly service = Container.get(PushNotificationNotifeeService);

  createNotification(notification: LocalNotification): Promise<void> {
    return this.service.createNotification(notification);
  }

  cancelAllNotificationsByBoundedContext(context: string): Promise<void> {
    return this.service.cancelAllNotifications(context);
  }
}
