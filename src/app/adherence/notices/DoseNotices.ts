import { afterLogin } from '~/app/core/session';

/** Schedules the customer's doses again, whether or not they open the programme. */
export class DoseNotices {
  constructor() {
    afterLogin(async () => {
      const { scheduleAllNotifications } = await import('./scheduleAllNotifications');
      await scheduleAllNotifications();
    });
  }
}
