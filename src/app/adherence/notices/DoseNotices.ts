import { clock } from '@zq-bc/ports';
import { Container } from '~/app/core/container';
import { onReturnOrOnline } from '~/app/core/graphql';
import { captureException } from '~/app/core/logging';
import { LocalNotifications } from '~/app/core/push';
import { afterLogin, tellExpiredSession, UserProvider } from '~/app/core/session';
import { silenceOthers } from './silenceOthers';

async function renew(): Promise<void> {
  const { AdherenceProvider } = await import('../state/AdherenceProvider');
  const { doses } = Container.get(AdherenceProvider);
  await doses.renew();
  // A new phone would stay silent until they open the programme.
  await doses.askToRing();
}

/** Has the phone ring at the customer's next doses, whether or not they open the programme. */
export class DoseNotices {
  private readonly session = Container.get(UserProvider);
  private askedOn = clock.today();

  constructor() {
    silenceOthers();
    afterLogin(renew, () => this.askForLogin());
    onReturnOrOnline(() => {
      if (this.askedOn !== clock.today()) this.askForLogin().catch(captureException);
    });
  }

  /** Without a session reminders fall silent, doses with the last one. So their customer is asked at each start and once a day. */
  private async askForLogin(): Promise<void> {
    await this.session.restored;
    if (this.session.isLogged() || !(await Container.get(LocalNotifications).needLogin())) return;
    this.askedOn = clock.today();
    await tellExpiredSession();
  }
}
