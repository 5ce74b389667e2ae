/*
 * Decides how an offer is activated by whether somebody is logged in at the moment of `create`. A
 * customer's code goes to the offer repository together with the user, a guest's is only stored.
 * Callers see the same `activate` in both cases.
 */
import type { UserRepository } from '@zq-bc-account/business-impl/contracts';
import type {
  GuestActivatedOffersRepository,
  OfferActivationStrategy,
  OfferRepository,
} from '../../contracts';

class ActivateOfferStrategyImpl implements OfferActivationStrategy {
  constructor(
    private readonly offers: OfferRepository,
    private readonly users: UserRepository,
  ) {}

  async activate(code: string): Promise<void> {
    // The user is read at each activation, so when that fails nothing is sent.
    await this.offers.activateOfferByCode(code, await this.users.getCurrentUser());
  }
}

/** Keeps the offer for the login that follows. */
class GuestActivateOfferStrategyImpl implements OfferActivationStrategy {
  constructor(private readonly guests: GuestActivatedOffersRepository) {}

  activate = (code: string): Promise<void> => this.guests.addGuestActivatedOffer(code);
}

export class OfferActivationStrategyFactoryImpl {
  constructor(
    private readonly offers: OfferRepository,
    private readonly users: UserRepository,
    private readonly guests: GuestActivatedOffersRepository,
  ) {}

  async create(): Promise<OfferActivationStrategy> {
    // A strategy already handed out does not change after a login; ask for a new one.
    return (await this.users.isUserLoggedIn())
      ? new ActivateOfferStrategyImpl(this.offers, this.users)
      : new GuestActivateOfferStrategyImpl(this.guests);
  }
}
