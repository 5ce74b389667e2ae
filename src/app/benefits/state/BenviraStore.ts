import { clock } from '@zq-bc/ports';
import { sellerIsZQ } from '~/app/core/address';
import { Container } from '~/app/core/container';
import { CustomerContainer } from '~/app/core/customerState';
import { captureException } from '~/app/core/logging';
import { PriceProvider } from '~/app/core/region';
import { isOn } from '~/app/core/remote-config';
import { provideBenefitCartToken, UserProvider } from '~/app/core/session';
import { LocalDataSource, readCiphered, writeCiphered } from '~/app/core/storage';
import { benefitEvents } from '../benefitEvents';
import { type BenviraCard, type BenviraState, initialState } from './BenviraState';

const STORED = 'sessionStore-benviraData';

type StoredState = Pick<BenviraState, 'cards' | 'activeCard' | 'customerData'>;

/** A product as far as its price with a benefit card goes. */
interface BenefitProduct {
  seller?: { id?: string | null } | null;
  pbm?: { isApplied?: boolean | null } | null;
  isBenvira?: boolean | null;
  /** The price with the active card. */
  bestPrice?: { discountValue?: number | null; totalPrice: number } | null;
}

export interface BenefitEvents {
  benviraShowEvents: boolean;
  benviraDimension14?: string;
  benviraDimension15?: string;
  benviraMetric1?: string;
}

/** The customer's benefit cards as the app holds them, with their ciphered copy on the phone. */
export abstract class BenviraStore extends CustomerContainer<BenviraState> {
  state = initialState;
  protected readonly session = Container.get(UserProvider);
  private readonly prices = Container.get(PriceProvider);
  private readonly store = Container.get(LocalDataSource);
  /** The benefit session is that of another card, so prices don't follow the active one yet. */
  protected isSessionOld = false;
  /** How many operations are under way. */
  private running = 0;

  constructor() {
    super();
    provideBenefitCartToken(() => this.getTokenCart());
  }

  isBenviraEnabled = (): boolean => isOn('enable_benvira');
  isBenviraBenefitDiscountCardEnabled = (): boolean =>
    this.isBenviraEnabled() && isOn('enable_benvira_benefit_discount_card');
  protected isCheckoutActivationEnabled = (): boolean => isOn('enable_benvira_checkout_activation');

  hasCards = (): boolean => Boolean(this.state.cards?.length);
  hasActiveCard = (): boolean => this.state.activeCard !== null;
  getTokenCart = (): string | undefined => this.state.customerData?.tokenCart;

  /** The card with that id, or else the active one; an empty record when there is none. */
  getActiveBenefitInfo(clientId?: number): Partial<BenviraCard> {
    const { cards } = this.state;
    const named = cards?.find(card => card.clientId === clientId);
    return named ?? cards?.find(({ cardDefault }) => cardDefault) ?? {};
  }

  /** The stamp of a benefit session that begins now. */
  setLastUpdate = (): string => clock.now().toISOString();

  /** Whether a card's prices hold. */
  hasValidBenviraSession = (): boolean => this.hasActiveCard() && this.state.expireIn !== null;

  /** Whether the active card's company may lower the product's price. */
  isBenviraProductEligible = ({ pbm, seller }: BenefitProduct): boolean =>
    this.hasValidBenviraSession() && !pbm?.isApplied && sellerIsZQ(seller?.id);

  /** Whether the price on show is the one that the active card gives. */
  canShowBenviraTag = (product: BenefitProduct): boolean =>
    Boolean(product.isBenvira && product.bestPrice) && this.isBenviraProductEligible(product);

  canShowBenviraEvents = (products: readonly BenefitProduct[]): boolean =>
    products.some(this.isBenviraProductEligible);

  analyticsBenefitEvents = (product: BenefitProduct): BenefitEvents => {
    if (!this.isBenviraProductEligible(product)) return { benviraShowEvents: false };
    return {
      benviraShowEvents: true,
      benviraDimension14: `BENVIRA - ${this.getActiveBenefitInfo().companyName ?? ''}`,
      benviraDimension15: String(Boolean(product.isBenvira)),
      benviraMetric1: product.bestPrice?.discountValue?.toString(),
    };
  };

  /** Tells that a card is switched on, or without an id that the active one is switched off. */
  handleBenefitToggleEvent(eventName: string, params: object, clientId?: number): void {
    const { companyName } = this.getActiveBenefitInfo(clientId);
    benefitEvents.toggled(eventName, params, clientId !== undefined, companyName);
  }

  benviraCardUserProperty(): void {
    benefitEvents.statusKnown(this.hasCards(), this.hasActiveCard());
  }

  clearError(): void {
    this.setState({ loading: false, error: false });
  }

  getErrorService = (): boolean => this.state.error && !this.state.loading;

  override reset(): void {
    this.isSessionOld = false;
    benefitEvents.statusKnown(false, false);
    this.resetState();
    this.prices.setBenefitCard();
    void this.store.remove(STORED);
  }

  /** Makes a card the active one, or none, and has all prices follow it. */
  protected takeActiveCard(
    cardNumber?: number,
    activeDiscounts: BenviraState['activeDiscounts'] = null,
  ): void {
    const cards = this.state.cards?.map(card => ({ ...card, cardDefault: card.cardNumber === cardNumber }));
    const active = cards?.find(({ cardDefault }) => cardDefault);
    this.setState({
      cards: cards ?? null,
      activeCard: active ? { clientId: active.clientId, cardNumber: active.cardNumber } : null,
      activeDiscounts,
      expireIn: active ? this.setLastUpdate() : null,
      error: false,
    });
    this.saveStateToStorage();
    this.followCard();
  }

  protected followCard(): void {
    const { activeCard } = this.state;
    if (!activeCard || !this.isSessionOld) this.prices.setBenefitCard(activeCard?.cardNumber);
  }

  protected saveStateToStorage(): void {
    const { cards, activeCard, customerData } = this.state;
    const stored: StoredState = { cards, activeCard, customerData };
    writeCiphered(STORED, stored).catch(captureException);
  }

  protected getStateFromStorage = (): Promise<StoredState | undefined> => readCiphered(STORED);

  /** Marks the container as busy while the work goes on. */
  protected async during<Result>(work: () => Promise<Result>): Promise<Result> {
    this.running += 1;
    this.setState({ loading: true });
    try {
      return await work();
    } finally {
      this.running -= 1;
      if (this.running === 0) this.setState({ loading: false });
    }
  }

  /** Gives a function that tells whether the customer of now is still the one. */
  protected watchCustomer(): () => boolean {
    const customer = this.session.getCustomerId();
    return () => customer === this.session.getCustomerId();
  }
}
