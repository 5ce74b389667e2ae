import { Container } from '~/app/core/container';
import { captureException } from '~/app/core/logging';
import { UserProvider } from '~/app/core/session';

/** At each start and login the phone learns what it has to remind the customer of. */
export function followReminders(): void {
  const session = Container.get(UserProvider);
  // It does so once it is there, and with each later login.
  const begin = async () => {
    const { ReminderProvider } = await import('./state/ReminderProvider');
    Container.get(ReminderProvider);
  };
  session.onLogin(begin);
  if (session.isLogged()) begin().catch(captureException);
}
