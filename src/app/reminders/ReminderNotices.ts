import { Container } from '~/app/core/container';
import { afterLogin } from '~/app/core/session';

/** Brings the reminders, which then schedule their notices. */
export class ReminderNotices {
  constructor() {
    afterLogin(async () => {
      const { ReminderProvider } = await import('./state/ReminderProvider');
      Container.get(ReminderProvider);
    });
  }
}
