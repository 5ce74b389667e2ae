import { Container } from '~/app/core/container';
import { captureException } from '~/app/core/logging';
import { PushNotificationService } from '~/app/core/push';
import { afterLogin } from '~/app/core/session';

/** Brings the reminders, which then schedule their notices. */
export class ReminderNotices {
  constructor() {
    afterLogin(async () => {
      const { ReminderProvider } = await import('./state/ReminderProvider');
      const provider = Container.get(ReminderProvider);
      const ask = () => {
        const { fetch, reminderList } = provider.state;
        // A list that got lost comes at the next return.
        if (fetch.loading || fetch.error) return;
        stop();
        const hasSome = reminderList.some(({ isConfirmed }) => isConfirmed);
        // A new phone would stay silent until they change one.
        if (hasSome) Container.get(PushNotificationService).requestPermission().catch(captureException);
      };
      const stop = provider.subscribe(ask);
      ask();
    });
  }
}
