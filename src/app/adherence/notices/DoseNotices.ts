import { clock } from '@zq-bc/ports';
import { Container } from '~/app/core/container';
import { resetWithCustomer } from '~/app/core/customerState';
import { onReturnOrOnline } from '~/app/core/graphql';
import { captureException } from '~/app/core/logging';
import { LocalNotifications } from '~/app/core/push';
import { afterLogin, tellExpiredSession, UserProvider } from '~/app/core/session';
import { silenceOthers } from './silenceOthers';

/** How long it waits for the next try after each one that got lost, in milliseconds; the last holds for all others. */
const PAUSES = [5_000, 15_000, 60_000];

/** Has the phone ring at the customer's next doses, whether or not they open the programme. */
export class DoseNotices {
  private readonly session = Container.get(UserProvider);
  private askedOn = clock.today();
  private nextTry?: ReturnType<typeof setTimeout>;

  constructor() {
    silenceOthers();
    afterLogin(
      () => this.renew(),
      () => this.askForLogin(),
    );
    resetWithCustomer(() => clearTimeout(this.nextTry));
    onReturnOrOnline(() => {
      if (this.askedOn !== clock.today()) this.askForLogin().catch(captureException);
    });
  }

  /** A new phone would stay silent until they open the programme, or until the next return if an answer gets lost. */
  private async renew(tries = 0): Promise<void> {
    const customer = this.session.getCustomerId();
    const { AdherenceProvider } = await import('../state/AdherenceProvider');
    const { doses } = Container.get(AdherenceProvider);
    const isAnswered = await doses.renew();
    if (!customer || customer !== this.session.getCustomerId()) return;
    clearTimeout(this.nextTry);
    if (isAnswered) return doses.askToRing();
    const again = () => void this.renew(tries + 1).catch(captureException);
    this.nextTry = setTimeout(again, PAUSES[tries] ?? PAUSES.at(-1));
  }

  /** Without a session reminders fall silent, doses with the last one. So their customer is asked at each start and once a day. */
  private async askForLogin(): Promise<void> {
    await this.session.restored;
    if (this.session.isLogged() || !(await Container.get(LocalNotifications).needLogin())) return;
    this.askedOn = clock.today();
    await tellExpiredSession();
  }
}
