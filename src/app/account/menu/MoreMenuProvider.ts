import { findPackageService } from '@zq-bc/ports';
import { AdherenceProvider } from '~/app/adherence/shared';
import { CheckoutProvider } from '~/app/checkout/shared';
import { Container } from '~/app/core/container';
import { CustomerContainer } from '~/app/core/customerState';
import { UserProvider } from '~/app/core/session';
import { SubscriptionFlags } from '~/app/subscriptions';
import { menuEvents } from './menuEvents';

/** What the More menu has to ask before it shows an entry. */
export class MoreMenuProvider extends CustomerContainer<{ enablePrime: boolean; isKnown: boolean }> {
  state = { enablePrime: false, isKnown: false };

  async appear(): Promise<void> {
    menuEvents.opened();
    void Container.get(SubscriptionFlags).getFlags();
    if (Container.get(UserProvider).isLogged()) await this.askForCustomer();
    await Container.get(CheckoutProvider).refresh();
  }

  private async askForCustomer(): Promise<void> {
    const session = Container.get(UserProvider);
    const asking = session.getCustomerId();
    const programme = Container.get(AdherenceProvider);
    const club = this.askForClub();
    await programme.AdherenceCustomerGet();
    void Promise.all([club, programme.checkCustomerIsInCitiesCoverages()]).then(() => {
      if (session.getCustomerId() === asking) this.setState({ isKnown: true });
    });
  }

  /** The last answer stays until there is a new one, so that the entry doesn't come and go. */
  private async askForClub(): Promise<void> {
    const session = Container.get(UserProvider);
    const asking = session.getCustomerId();
    const club = await findPackageService('OnboardingPrimeController');
    const enablePrime = await club?.isAvailable().catch(() => undefined);
    if (enablePrime !== undefined && session.getCustomerId() === asking) this.setState({ enablePrime });
  }
}
