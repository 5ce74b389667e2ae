import { Container } from '~/app/core/container';
import { PushNotificationService } from '~/app/core/push';
import { afterLogin } from '~/app/core/session';

/** Brings the reminders, which then schedule their notices. */
export class ReminderNotices {
  constructor() {
    afterLogin(async () => {
      const { ReminderProvider } = await import('./state/ReminderProvider');
      const provider = Container.get(ReminderProvider);
      await provider.whenLoaded();
      const hasSome = provider.state.reminderList.some(({ isConfirmed }) => isConfirmed);
      // A new phone would stay silent until they change one.
      if (hasSome) await Container.get(PushNotificationService).requestPermission();
    });
  }
}
