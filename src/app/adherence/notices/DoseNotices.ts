import { Container } from '~/app/core/container';
import { afterLogin } from '~/app/core/session';

/** Schedules the customer's doses again, whether or not they open the programme. */
export class DoseNotices {
  constructor() {
    afterLogin(async () => {
      const [{ AdherenceProvider }, { scheduleAllNotifications }] = await Promise.all([
        import('../state/AdherenceProvider'),
        import('./scheduleAllNotifications'),
      ]);
      await scheduleAllNotifications(Container.get(AdherenceProvider));
    });
  }
}
