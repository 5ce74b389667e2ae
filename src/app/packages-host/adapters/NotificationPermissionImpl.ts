import type { NotificationPermission } from '@zq-bc/ports';
import { Container } from '~/app/core/container';
import { PushNotificationService } from '~/app/core/push';

export class NotificationPermissionImpl implements NotificationPermission {
  private readonly pushNotifications = Container.get(PushNotificationService);

  isEnabled(): Promise<boolean> {
    return this.pushNotifications.checkPermission();
  }

  enableNotification(): void {
    void this.pushNotifications.requestPermission();
  }
}
