import { Container } from '~/app/core/container';
import { UserProvider } from '~/app/core/session';

/** The first screen comes first. */
const DELAY = 5000;

/** Schedules the customer's doses again after each login, and each time that the app starts. */
export class DoseNotices {
  constructor() {
    Container.get(UserProvider).onLogin(() => {
      setTimeout(async () => {
        const { scheduleAllNotifications } = await import('./scheduleAllNotifications');
        await scheduleAllNotifications();
      }, DELAY);
    });
  }
}
