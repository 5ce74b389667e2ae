import { Container } from '~/app/core/container';
import { AdherenceProvider } from '../state/AdherenceProvider';

/** Has the phone ring at the doses from the programme's home, where the customer may be asked for what it takes. */
export function useDisplayNotification() {
  return {
    scheduleAllNotifications: async () => {
      const { doses } = Container.get(AdherenceProvider);
      await doses.renew();
      await doses.askToRing();
    },
  };
}
