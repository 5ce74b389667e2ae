import { LatestOnly } from '@zq-bc/ports';
import { Container } from '~/app/core/container';
import {
  dataOf,
  mutate,
  onReturnOrOnline,
  query,
  type RequestFailure,
  RetryOnReturn,
} from '~/app/core/graphql';
import { captureException } from '~/app/core/logging';
import { FlashMessageService, FlashMessageType, showError } from '~/app/core/messages';
import { OwedWork } from '~/app/core/owed';
import { LiveQuery } from '~/app/core/query';
import { Localized } from '~/app/core/texts';
import { benefitEvents } from '../benefitEvents';
import type { BenefitDiscount, BenviraCard, BenviraState } from './BenviraState';
import { BenviraStore } from './BenviraStore';

const fresh = { fetchPolicy: 'no-cache' } as const;

declare module '~/app/core/owed' {
  interface OwedWorks {
    'benefit-session': null;
  }
}

interface Callbacks {
  onSuccess?: () => void;
  onError?: () => void;
}

interface Activation extends Callbacks {
  clientId: number;
  showFlash?: boolean;
}

interface PricedProduct {
  sku?: number | null;
  skuString?: string | null;
  price?: { value: number } | null;
  oldPrice?: { value: number } | null;
  bestPrice?: { totalPrice: number } | null;
}

type Infos = Pick<BenviraState, 'cards' | 'activeCard' | 'customerData'>;

/** Loads the customer's benefit cards, and switches them on and off. */
export abstract class BenviraCards extends BenviraStore {
  /** A list that was asked for before a card was switched tells the old one. */
  private readonly switched = new LatestOnly();
  private readonly rules = new LiveQuery('get-benvira-card-infos', fresh);
  private readonly owed = Container.get(OwedWork);
  private readonly unanswered = new RetryOnReturn();
  private readonly rulesUnknown = new RetryOnReturn();
  /** Ends with the new benefit session that was asked for last. */
  protected renewal: Promise<void> = Promise.resolve();

  constructor() {
    super();
    this.owed.doBy('benefit-session', () => {
      this.renewal = this.renewSession();
      return this.renewal;
    });
    this.session.onLogin(() => this.handleLogin());
    if (this.session.isLogged()) this.handleLogin();
    onReturnOrOnline(() => void this.checkActiveCard());
    void this.restore();
  }

  async getBenviraUserInfos({ onSuccess, onError }: Callbacks = {}): Promise<void> {
    if (!this.session.getToken() || !this.isBenviraEnabled()) return;
    const isStillIn = this.watchCustomer();
    const isOfNow = this.watchCards();
    this.unanswered.forget();
    const answer = await this.during(() => query('get-benvira-user-infos', {}, fresh));
    if (!isStillIn()) return;
    if (!isOfNow()) return this.getBenviraUserInfos({ onSuccess, onError });

    const infos = answer.error ? null : answer.data.getBenviraUserInfos;
    if (!infos) {
      benefitEvents.cardsFailed();
      this.reset();
      this.setState({ error: true });
      // Without its cards the customer pays the ordinary prices.
      const retry = () => this.getBenviraUserInfos({ onSuccess, onError });
      if (answer.error) this.unanswered.later(answer.error, retry);
      onError?.();
      return;
    }
    this.isSessionOld = false;
    benefitEvents.cardsFound();
    this.takeInfos(infos);
    onSuccess?.();
  }

  async activeBenviraCard({ clientId, showFlash = true, onSuccess, onError }: Activation): Promise<void> {
    if (!this.session.getToken()) return;
    const isStillIn = this.watchCustomer();
    const activation = await this.during(async () => {
      const answer = await mutate('active-benvira-card', { clientId }, { ...fresh, whenLost: 'repeat' });
      const given = answer?.activeBenviraCard;
      // A request that failed has said so already.
      if (answer && !given && showFlash && isStillIn()) {
        showError(Localized.strings.benvira.notActivated);
      }
      // The new prices need a session for the new card.
      if (given && isStillIn()) await this.generateBenviraTokenCart();
      return given;
    });
    if (!isStillIn()) return;
    const { companyName } = this.getActiveBenefitInfo(clientId);
    if (!activation) {
      benefitEvents.activationFailed(companyName);
      this.setState({ error: true });
      onError?.();
      return;
    }
    if (showFlash) {
      FlashMessageService.show({
        type: FlashMessageType.Success,
        message: Localized.strings.benvira.activated,
      });
    }
    benefitEvents.activated(companyName);
    this.switchTo(activation.activeCard.cardNumber, activation.activeDiscounts);
    onSuccess?.();
  }

  async disabledBenviraCard(): Promise<void> {
    const { activeCard } = this.state;
    if (!this.session.getToken() || !activeCard) return;
    const isStillIn = this.watchCustomer();
    const { clientId } = activeCard;
    const answer = await this.during(() =>
      mutate('disabled-benvira-card', { clientId }, { ...fresh, whenLost: 'repeat' }),
    );
    if (!isStillIn()) return;
    const { companyName } = this.getActiveBenefitInfo();
    if (!answer?.disabledBenviraCard) {
      // A request that failed has said so already.
      if (answer) {
        showError(Localized.strings.benvira.notDeactivated);
      }
      benefitEvents.deactivationFailed(companyName);
      this.setState({ error: true });
      return;
    }
    benefitEvents.deactivated(companyName);
    this.switchTo();
  }

  /** Loads a card's rules into `selectedCardInfos`. */
  async getBenviraCardInfos({
    clientId,
    cardNumber,
  }: Pick<BenviraCard, 'clientId' | 'cardNumber'>): Promise<void> {
    if (!this.session.getToken()) return;
    this.setState({ selectedCardInfos: null });
    const isStillIn = this.watchCustomer();
    this.rulesUnknown.forget();
    const answer = await this.during(() => this.rules.ask({ clientId, cardNumber }));
    if (!answer) return;
    if (answer.error) {
      this.rulesUnknown.later(
        answer.error,
        () => isStillIn() && this.getBenviraCardInfos({ clientId, cardNumber }),
      );
    }
    this.setState({ selectedCardInfos: answer.error ? null : (answer.data.getBenviraCardInfos ?? null) });
  }

  /** Finds what the cards save on products, the largest saving first; with an active card only what that one saves. */
  async getBenviraListDiscount(
    products: readonly PricedProduct[],
    onSuccess: (discounts: readonly BenefitDiscount[]) => void,
    onError?: (error?: RequestFailure) => void,
  ): Promise<void> {
    // Where the cards are off, the page sells at the ordinary price.
    if (!this.session.getToken() || !this.isBenviraEnabled()) {
      onSuccess([]);
      return;
    }
    const asked = products.map(({ sku, skuString, price, oldPrice, bestPrice }) => ({
      sku: skuString ?? String(sku),
      valueFrom: (oldPrice ?? price)?.value,
      valueTo: bestPrice?.totalPrice ?? price?.value,
      qty: 1,
    }));
    const answer = await query('get-benvira-list-discount', { products: asked }, fresh);
    if (answer.error) {
      benefitEvents.discountsFailed();
      onError?.(answer.error);
      return;
    }
    benefitEvents.discountsFound();
    const { activeCard } = this.state;
    const offers = answer.data.getBenviraListDiscount
      .filter(({ cardCode }) => !activeCard || cardCode === activeCard.cardNumber)
      .sort((one, other) => other.valueDiscount - one.valueDiscount);
    const savesAnything = offers.some(({ discountPercentage }) => discountPercentage > 0);
    onSuccess(
      savesAnything
        ? offers.map(offer => ({ ...offer, isBenviraCare: this.isCareCard(offer.cardCode) }))
        : [],
    );
  }

  /** Begins a new benefit session: each activation needs one, and each cart after an order. */
  async generateBenviraTokenCart(): Promise<void> {
    this.isSessionOld = true;
    await this.owed.owe('benefit-session', null).catch(captureException);
  }

  /**
   * Asks which card is active, as it may have been switched on another phone. The answer begins a new session, so nobody
   * asks while payroll debit stands for the last one. Gives whether it is another card than before.
   */
  async checkActiveCard(): Promise<boolean> {
    const { activeCard } = this.state;
    if (!this.hasCards() || this.hasDebit()) return false;
    await this.owed.owe('benefit-session', null).catch(captureException);
    return this.state.activeCard?.cardNumber !== activeCard?.cardNumber;
  }

  protected abstract hasDebit: () => boolean;

  private async renewSession(): Promise<void> {
    // It may have been owed since before the debit.
    if (!this.isSessionOld && this.hasDebit()) return;
    const isStillIn = this.watchCustomer();
    const isOfNow = this.watchCards();
    const answer = await query('get-benvira-user-infos', {}, { ...fresh, isQuiet: true });
    const infos = dataOf(answer).getBenviraUserInfos;
    if (!isStillIn()) return;
    this.isSessionOld = false;
    if (infos && isOfNow()) this.takeInfos(infos);
    else {
      this.setState({ customerData: infos?.customerData ?? null });
      this.saveStateToStorage();
      this.followCard();
    }
  }

  /** Gives what tells whether a list that is asked for now still holds: no card has been switched since. */
  watchCards(): () => boolean {
    return this.switched.join();
  }

  /** Takes a list of the benefit package. */
  async getBenviraUserInfosUpdateState(infos: Infos): Promise<void> {
    this.takeInfos(infos);
  }

  /** The benefit package has activated a card. */
  async activeBenviraeUpdateState(clientId: number): Promise<void> {
    await this.generateBenviraTokenCart();
    this.switchTo(this.state.cards?.find(card => card.clientId === clientId)?.cardNumber);
  }

  /** The benefit package has switched the active card off. */
  async disabledBenviraeUpdateState(): Promise<void> {
    this.switchTo();
  }

  protected isCareCard = (cardCode: number): boolean =>
    this.state.cards?.find(({ cardNumber }) => cardNumber === cardCode)?.isBenviraCare ?? false;

  private takeInfos(infos: Infos): void {
    const { activeCard, activeDiscounts } = this.state;
    const isSame = infos.activeCard?.cardNumber === activeCard?.cardNumber;
    this.setState({
      ...infos,
      activeDiscounts: isSame ? activeDiscounts : null,
      expireIn: this.setLastUpdate(),
      error: false,
    });
    this.saveStateToStorage();
    this.followCard();
  }

  private switchTo(...active: Parameters<BenviraStore['takeActiveCard']>): void {
    this.switched.forget();
    this.takeActiveCard(...active);
    this.benviraCardUserProperty();
  }

  private handleLogin(): void {
    const tell = () => this.benviraCardUserProperty();
    this.getBenviraUserInfos({ onSuccess: tell }).catch(captureException);
  }

  /** Shows the last start's cards until the back end has told those of now. */
  private async restore(): Promise<void> {
    await this.session.restored;
    const stored = await this.getStateFromStorage();
    if (!stored || this.state.cards) return;
    if (!this.session.isLogged() || !this.isBenviraEnabled()) {
      // Nobody needs it, and earlier versions left it in the clear.
      this.reset();
      return;
    }
    const { cards, activeCard, customerData } = stored;
    this.setState({ cards, activeCard, customerData, expireIn: this.setLastUpdate() });
    this.saveStateToStorage();
    this.followCard();
  }
}
