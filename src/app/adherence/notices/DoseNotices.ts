import { Container } from '~/app/core/container';
import { LocalNotifications } from '~/app/core/push';
import { afterLogin, tellExpiredSession, UserProvider } from '~/app/core/session';

async function renew(): Promise<void> {
  const { AdherenceProvider } = await import('../state/AdherenceProvider');
  await Container.get(AdherenceProvider).doses.renew();
}

/** Doses that ring without a session come to an end, unless their customer logs in. */
async function askForLogin(): Promise<void> {
  const doses = await Container.get(LocalNotifications).getScheduled('adherence');
  if (doses.length > 0 && !Container.get(UserProvider).isLogged()) await tellExpiredSession();
}

/** Has the phone ring at the customer's next doses, whether or not they open the programme. */
export class DoseNotices {
  constructor() {
    afterLogin(renew, askForLogin);
  }
}
