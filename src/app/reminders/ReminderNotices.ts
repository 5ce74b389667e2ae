import { Container } from '~/app/core/container';
import { captureException } from '~/app/core/logging';
import { UserProvider } from '~/app/core/session';

/** The first screen comes first. */
const DELAY = 5000;

async function begin(): Promise<void> {
  const { ReminderProvider } = await import('./state/ReminderProvider');
  Container.get(ReminderProvider);
}

/** Brings the reminders, which then schedule their notices: when the app starts, and after each login. */
export class ReminderNotices {
  constructor() {
    Container.get(UserProvider).onLogin(() => {
      setTimeout(() => void begin().catch(captureException), DELAY);
    });
  }
}
