import { Container } from '~/app/core/container';
import { askToRing, LocalNotifications } from '~/app/core/push';
import { AdherenceProvider } from '../state/AdherenceProvider';
import { FEATURE, scheduleAllNotifications } from './scheduleAllNotifications';

/** Schedules the doses from the programme's home, where the customer may be asked for what it takes. */
export function useDisplayNotification() {
  return {
    scheduleAllNotifications: async () => {
      await scheduleAllNotifications(Container.get(AdherenceProvider));
      const notices = await Container.get(LocalNotifications).getScheduled(FEATURE);
      if (notices.length) await askToRing();
    },
  };
}
