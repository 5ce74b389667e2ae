import { findPackageService } from '@zq-bc/ports';
import { Container } from '~/app/core/container';
import { type Answered, type QueryData, type QueryVariables, query } from '~/app/core/graphql';
import { captureException, LogService } from '~/app/core/logging';
import { FlashMessageDuration, FlashMessageService, FlashMessageType, showError } from '~/app/core/messages';
import { askForPage, takeAhead } from '~/app/core/query/askAhead';
import { PriceProvider } from '~/app/core/region';
import { UserProvider } from '~/app/core/session';
import { singleFlight } from '~/app/core/singleFlight';
import { Localized } from '~/app/core/texts';
import { CartStore } from './CartStore';
import { areAdded } from './cartChanges';
import { isStoreFor, keepUnchanged, toCartItem } from './cartItems';
import { type CartItem, type CartQuestion, type CartRecord, emptyCart } from './cartState';

/** Keeps the cart's record together with the question that it answers. */
export abstract class CartReader extends CartStore {
  /** An order has been placed for the cart, which is over with the next reset. */
  isOrdered = false;
  /** Ends with the last change that is on its way. */
  protected lastChange: Promise<unknown> = Promise.resolve();
  /** What was to be added when the answer got lost, and the products that were known then. */
  protected doubted?: { products: CartItem[]; known: CartItem[] };
  private readonly prices = Container.get(PriceProvider);
  private question: CartQuestion = {};
  /** Counts the changes, and what the record on show answers. */
  private version = 0;
  private answered?: string;
  /** How many pages show the record. */
  private readers = 0;

  constructor() {
    super();
    this.prices.subscribe(this.renew);
    this.place.subscribe(this.renew);
  }

  override resetProviderState(): void {
    this.lastChange = Promise.resolve();
    this.version += 1;
    this.isOrdered = false;
    this.question = {};
    super.resetProviderState();
  }

  /** The customer has taken the brand's own coupon out. */
  get isWithoutOwnCoupon(): boolean {
    return Boolean(this.question.removeCoupon);
  }

  /** Keeps the record up to date for a page that shows it, until the function that it gives is called. */
  read(): () => void {
    this.readers += 1;
    return () => {
      this.readers -= 1;
    };
  }

  /**
   * Asks for the whole record, which then stands in the state. What the question says holds for all later ones too.
   * Gives nothing after a failure.
   */
  queryCart(question: CartQuestion = {}): Promise<CartRecord | undefined> {
    const { removeCoupon = false } = this.question;
    this.question = { ...this.question, ...question };
    const isOther = (this.question.removeCoupon ?? false) !== removeCoupon;
    if (isOther && this.state.cart) this.setState({ isCartStale: true, hasCartFailed: false });
    return this.loadCart();
  }

  /** For a page that is opening: the question for its record leaves meanwhile. */
  async askAhead(): Promise<void> {
    const { lastChange } = this;
    await lastChange;
    if (lastChange !== this.lastChange || this.isOrdered) return;
    const { version } = this;
    askForPage('cart', this.getQuestion(), 'network-only', {
      holds: () => version === this.version,
      isQuiet: this.answered !== this.getKey(),
    });
  }

  /** Something has changed the cart or its prices. */
  refresh(): void {
    this.version += 1;
    this.renew();
  }

  /**
   * For whoever asks for a coupon, who is to call what it gives once they have it. Had they taken the brand's own one out
   * before, they want coupons again; what they take out meanwhile stays out.
   */
  expectCoupon(): () => void {
    const { isWithoutOwnCoupon } = this;
    return () => {
      if (isWithoutOwnCoupon) this.question = { ...this.question, removeCoupon: false };
      this.refresh();
    };
  }

  handleCartQuerySuccess(answer: QueryData<'cart'>, keepOtherFields = true): void {
    const { message, cart, cartToken } = answer.cart;
    if (message) {
      const messageDuration = FlashMessageDuration.Long;
      showError(message, { messageDuration });
    }
    void findPackageService('CartRepository').then(packages => packages?.setCart(answer));
    const products = cart.products.map(toCartItem);
    this.tellAdded(products);
    // Who logs in with a cart doesn't get their last one back, so an empty one must not begin by being looked at.
    const isBegun = products.length > 0 || Container.get(UserProvider).getTokenData()?.cartToken;
    if (cartToken && isBegun) this.keepToken(cartToken);
    const description = products.length ? 'carregou com produtos' : 'carregou "Sua cesta está vazia"';
    Container.get(LogService).eventCustom({ event: 'produtos', description });
    const { store, cart: before } = this.state;
    this.setState({
      ...(!keepOtherFields && emptyCart),
      // Another window or phone may have put something in.
      ...(store && !isStoreFor(store, products) && { store: undefined, isStockPartial: false }),
      ...this.replaceProducts(products),
      cart: { ...cart, products: keepUnchanged(before?.products ?? [], cart.products) },
      message,
      shorterProductList: cart.products.map(({ sku, name, qty, image }) => ({ sku, name, qty, image })),
      appliedCoupons: cart.appliedCoupons ?? [],
      benviraDebit: cart.benviraDebit,
    });
  }

  protected getQuestion(): QueryVariables<'cart'> {
    const { zipCode } = this.place.state;
    return { ...this.question, ...this.getRegion(), location: zipCode ? { zipCode } : undefined };
  }

  protected getRegion() {
    const { branchIdBranchStockIdWhenUserOpenApp } = this.prices.state;
    return { branchIdBranchStockIdWhenUserOpenApp };
  }

  protected keepToken(cartToken: string): void {
    const session = Container.get(UserProvider);
    session.setTokenData({ ...session.getTokenData(), cartToken }).catch(captureException);
  }

  /** Whoever was told that nobody knows of their products hears it when the cart turns out to hold them. */
  private tellAdded(items: readonly CartItem[]): void {
    const { doubted } = this;
    this.doubted = undefined;
    if (doubted?.known !== this.state.simpleProductList) return;
    if (!areAdded(doubted.products, doubted.known, items)) return;
    const message = Localized.strings.cart.isAdded;
    FlashMessageService.settle('AddCartProducts');
    FlashMessageService.show({ type: FlashMessageType.Success, message });
  }

  /** Asks once more as long as something has changed meanwhile: the cart itself, its owner, the place or its region. */
  private readonly loadCart = singleFlight(async (): Promise<CartRecord | undefined> => {
    let asked: string;
    let answer: Answered<QueryData<'cart'>>;
    do {
      let change: Promise<unknown>;
      do {
        change = this.lastChange;
        await change;
      } while (change !== this.lastChange);
      if (this.isOrdered) return this.state.cart;
      asked = this.getKey();
      answer = await this.ask();
    } while (asked !== this.getKey());
    if (answer.error) {
      this.setState({ hasCartFailed: true, isCartStale: this.answered !== asked });
      return undefined;
    }
    this.answered = asked;
    this.handleCartQuerySuccess(answer.data);
    this.setState({ isCartStale: this.prices.state.isRegionPending, hasCartFailed: false });
    return this.state.cart;
  });

  /**
   * Asks for the record, and quietly once more where an open page has nothing else to show: one lost answer covers nobody's
   * purchase. Who has waited for a time-out doesn't wait for a second one.
   */
  private async ask(): Promise<Answered<QueryData<'cart'>>> {
    const isNeeded = this.readers > 0 && this.answered !== this.getKey();
    const question = this.getQuestion();
    const ask = (isQuiet: boolean) => query('cart', question, { fetchPolicy: 'network-only', isQuiet });
    const answer = (await takeAhead('cart', question)) ?? (await ask(isNeeded));
    const isFinal = !answer.error || answer.error.kind === 'timeout' || answer.error.isForNobody;
    return isNeeded && !isFinal ? ask(false) : answer;
  }

  /** Sees whether the record still holds. Another one is asked for as long as a page shows it. */
  private renew = (): void => {
    const isAnswered = this.answered === this.getKey();
    const isCartStale = !isAnswered || this.prices.state.isRegionPending;
    // What failed before was another question.
    if (this.state.cart && isCartStale !== this.state.isCartStale)
      this.setState({ isCartStale, hasCartFailed: false });
    if (isAnswered || this.readers === 0 || this.isOrdered) return;
    // What changes just as an answer is taken finds the question still under way.
    void this.loadCart().then(cart => cart && this.renew());
  };

  /** All that a record depends on. */
  private getKey(): string {
    return JSON.stringify([this.version, this.getQuestion(), this.prices.state.benefitCard]);
  }
}
