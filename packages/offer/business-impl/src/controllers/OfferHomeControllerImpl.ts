/*
 * Holds the state of the offers screen: it loads the sections, activates offers and sends guests
 * to the login. A load first activates what was chosen as a guest and only then asks for the
 * sections, so the answer can include it. Loads may overlap, and `activatedSince` serves both as
 * the mark of the latest one and as the list of codes its answer may lack. Dependencies are
 * injected at each use.
 */
import { captureException, type DIContainerImpl, messageFor } from '@zq-bc/ports';
import type { User } from '@zq-bc-account/business-impl/contracts';
import type { Offer, OfferHomeController, OfferHomeState } from '../../contracts';
import { AbstractSubscribableController } from './AbstractSubscribableController';
import { markActivated } from './markActivated';

export const FIRST_ACTIVATION_OFFER_KEY = 'FIRST_ACTIVATION_OFFER_KEY';

const noOffers: OfferHomeState = {
  loading: false,
  offerSections: [],
  showActivated: false,
  blackFridayFlag: false,
  errorMessage: '',
  isOutdated: undefined,
};

export class OfferHomeControllerImpl
  extends AbstractSubscribableController<OfferHomeState>
  implements OfferHomeController
{
  /** What was activated after the last question went out: its answer may not know. A later question has a new one. */
  private activatedSince = new Set<string>();

  constructor(private readonly container: DIContainerImpl) {
    super(noOffers);
  }

  /**
   * A failed lookup is reported and then treated as a guest, so the offers still load.
   */
  async getCurrentUser(): Promise<User | undefined> {
    const users = this.container.inject('UserRepository');
    try {
      return (await users.isUserLoggedIn()) ? await users.getCurrentUser() : undefined;
    } catch (error) {
      captureException(error);
      return undefined;
    }
  }

  onLoad(): Promise<void> {
    this.observer({ ...noOffers, loading: true });
    return this.refresh();
  }

  async refresh(): Promise<void> {
    const activated = new Set<string>();
    // A fresh set for each question. Comparing it by identity later tells whether another refresh
    // or `forget` has come in between.
    this.activatedSince = activated;
    const isLast = () => activated === this.activatedSince;
    // True after `onLoad` or `forget`, when the screen has nothing else to show. A refresh over
    // visible offers neither opens the login nor shows an error.
    const isAwaited = this.getState().loading;
    try {
      const user = await this.getCurrentUser();
      if (user) await this.executeGuestActivationOffers();
      else if (isAwaited && !this.isOn('zivo_not_user_logged')) this.openLogin();
      // Also runs for guests, with an empty token, even when the login has just been opened.
      const offerSections = await this.container
        .inject('OfferSectionRepository')
        .findSections(user?.token ?? '', user?.vucCode);
      // A late answer must not overwrite that of a newer question.
      if (!isLast()) return;
      this.observer({
        ...noOffers,
        offerSections: markActivated(offerSections, activated),
        showActivated: this.isOn('enable_activated_offers_banner'),
        blackFridayFlag: this.isOn('enable_black_friday_offers'),
      });
    } catch (error) {
      if (isLast() && isAwaited) this.fail(error);
    }
  }

  async onActivateOffer(code: string): Promise<boolean> {
    const isLogged = await this.container.inject('UserRepository').isUserLoggedIn();
    const strategy = await this.container.inject('OfferActivationStrategyFactory').create();
    // A rejection goes to the caller, before any login or mark.
    await strategy.activate(code);
    if (!isLogged) {
      this.openLogin();
      return false;
    }
    this.mark([code]);
    return this.isFirstActivation();
  }

  onShowProducts(offer: Offer): void {
    this.container
      .inject('OfferDetailController')
      .start(offer)
      .catch((error: Error) => this.container.inject('Logger').error(error.message, error));
  }

  onShowActivatedOffers(offers: Offer[]): void {
    this.container.inject('Navigator').navigate('offer/activated-list', { offers });
  }

  mark(codes: readonly string[]): void {
    // Noted even if no section is shown yet, so that a load under way marks these codes when its
    // answer comes.
    for (const code of codes) this.activatedSince.add(code);
    const held = this.getState().offerSections;
    const offerSections = markActivated(held, new Set(codes));
    // `markActivated` returns the same array when nothing changes, which spares subscribers an
    // update.
    if (offerSections !== held) this.setState({ offerSections });
  }

  forget(): void {
    // The new set makes any answer still on its way outdated.
    this.activatedSince = new Set();
    this.observer({ ...noOffers, loading: true, isOutdated: true });
  }

  /** Activates for the customer what a guest has chosen on this phone. What fails waits for the next time. */
  async executeGuestActivationOffers(): Promise<void> {
    const guests = this.container.inject('GuestActivatedOffersRepository');
    const codes = await guests.findGuestActivatedOffers();
    if (codes.length === 0) return;
    const strategy = await this.container.inject('OfferActivationStrategyFactory').create();
    // One refused offer stops neither the others nor the load that waits for this.
    await Promise.allSettled(
      codes.map(async code => {
        await strategy.activate(code);
        // Only after success: of 27_2, 27_3 and 27_1 with 27_3 refused, 27_3 alone stays stored.
        await guests.removeGuestActivatedOffer(code);
      }),
    );
  }

  /** On this phone, whoever is logged in. */
  private async isFirstActivation(): Promise<boolean> {
    const cache = this.container.inject('CacheStore');
    if (await cache.get(FIRST_ACTIVATION_OFFER_KEY)) return false;
    await cache.set(FIRST_ACTIVATION_OFFER_KEY, true);
    return true;
  }

  private openLogin(): void {
    const offers = this.container.inject('OfferController');
    // The login gets a callback that leads back to the offers.
    this.container.inject('LoginNavigation').navigate(() => offers.navigate());
  }

  private isOn(key: string): boolean {
    return this.container.inject('FeatureFlag').get(key).asBoolean;
  }

  private fail(error: unknown): void {
    const message = messageFor(error);
    this.observer({ ...noOffers, errorMessage: message });
    this.container.inject('Logger').error(message);
  }
}
