import { findPackageService } from '@zq-bc/ports';
import { Container } from '~/app/core/container';
import {
  type Answered,
  type MutationData,
  type QueryData,
  type QueryVariables,
  query,
  RequestFailure,
  type WhenLost,
} from '~/app/core/graphql';
import { captureException, LogService } from '~/app/core/logging';
import { FlashMessageDuration, FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { PriceProvider } from '~/app/core/region';
import { UserProvider } from '~/app/core/session';
import { singleFlight } from '~/app/core/singleFlight';
import { Localized } from '~/app/core/texts';
import { CartStore } from './CartStore';
import { areAdded, findAdded, findRemovedCoupon, send } from './cartChanges';
import { isStoreFor, keepUnchanged, toCartItem } from './cartItems';
import { type CartItem, type CartQuestion, type CartRecord, type CartState, emptyCart } from './cartState';
import { tellCouponGone } from './tellCouponGone';

/** What the caller of an operation hears. An indicator that starts at `isLoading` ends with one of the other two. */
export interface CartCallbacks<Result = void> {
  isLoading?: (isLoading: boolean) => void;
  onSuccess?: (result: Result) => void;
  onError?: (error: RequestFailure) => void;
}

type ProductMutation = 'add-cart-products' | 'update-cart-products';
type RemovedCoupon = MutationData<'remove-cart-coupon'> | undefined;

/**
 * The customer's cart, with the question that it answers. An operation takes its callbacks first and gives the function
 * that does the work. Changes go out one after the other, so that the last answer is what the back end holds.
 */
export class CartProvider extends CartStore {
  /** An order has been placed for the cart, which is over with the next reset. */
  isOrdered = false;
  private readonly prices = Container.get(PriceProvider);
  private lastChange: Promise<unknown> = Promise.resolve();
  /** Replaced at every reset: what was asked for before it counts no more. */
  private owner = {};
  private question: CartQuestion = {};
  /** Counts the changes, and what the record on show answers. */
  private version = 0;
  private answered?: string;
  /** What was to be added when the answer got lost, and the products that were known then. */
  private doubted?: { products: CartItem[]; known: CartItem[] };
  /** How many pages show the record. */
  private readers = 0;

  constructor() {
    super();
    this.prices.subscribe(this.renew);
    this.place.subscribe(this.renew);
  }

  override resetProviderState(): void {
    this.owner = {};
    this.lastChange = Promise.resolve();
    this.version += 1;
    this.isOrdered = false;
    this.question = {};
    super.resetProviderState();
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
    this.question = { ...this.question, ...question };
    return this.loadCart();
  }

  /** Something else has changed the cart's prices. */
  refresh(): void {
    this.version += 1;
    this.renew();
  }

  /**
   * Lets an order have its turn among the changes: it is created when all before it are through, and nothing changes the
   * cart until it is there or has failed. `create` gives nothing when it failed; nothing in it may wait for the cart.
   * Once the order is placed, what was still to go into its cart is refused, and the record stays as it was ordered
   * until `resetProviderState`.
   */
  async placeOrder<Order>(create: () => Promise<Order | undefined>): Promise<Order | undefined> {
    const { owner } = this;
    const run = async () => {
      if (owner !== this.owner || this.isOrdered) return undefined;
      this.setState({ loading: true });
      const order = await create();
      if (order && owner === this.owner) {
        this.isOrdered = true;
        this.owner = {};
      }
      return order;
    };
    this.setState({ loading: true });
    const turn = this.lastChange.then(run).finally(() => this.setState({ loading: false }));
    this.lastChange = turn.catch(captureException);
    return turn;
  }

  /** Adds units to those that the cart holds. */
  addProducts =
    (callbacks: CartCallbacks = {}) =>
    (products: CartItem[]): Promise<void> =>
      this.add(
        callbacks,
        async () => {
          const getKnown = () => this.state.simpleProductList;
          const known = getKnown();
          const whenLost = findAdded(products, getKnown, this.getQuestion());
          try {
            return await this.sendProducts('add-cart-products', products, whenLost);
          } catch (error) {
            if ((error as RequestFailure).isLost) this.doubted = { products, known };
            throw error;
          }
        },
        this.handleAddProductSuccess,
      );

  /** Sets the products' total quantities; 0 removes one. */
  updateProducts =
    (callbacks: CartCallbacks = {}) =>
    (products: CartItem[]): Promise<void> => {
      callbacks.isLoading?.(true);
      const sendUpdate = () => this.sendProducts('update-cart-products', products, 'repeat');
      return this.inTurn(callbacks, sendUpdate, this.handleUpdateProductSuccess);
    };

  addCoupon = (callbacks?: CartCallbacks) => this.couponAdder('add-cart-coupon', callbacks);
  addCouponNew = (callbacks?: CartCallbacks) => this.couponAdder('add-cart-coupon-new', callbacks);

  /** Without an id, removes the applied coupon, if there is one. */
  removeCoupon =
    (callbacks: CartCallbacks<RemovedCoupon> = {}) =>
    (couponId?: string): Promise<void> =>
      this.inTurn(
        callbacks,
        () => this.dropCoupon(couponId, callbacks.isLoading),
        answer => answer,
      );

  handleCartQuerySuccess(answer: QueryData<'cart'>, keepOtherFields = true): void {
    const { message, cart, cartToken } = answer.cart;
    if (message) {
      const messageDuration = FlashMessageDuration.Long;
      FlashMessageService.show({ type: FlashMessageType.Error, message, messageDuration });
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

  /** Whoever was told that nobody knows of their products hears it when the cart turns out to hold them. */
  private tellAdded(items: readonly CartItem[]): void {
    const { doubted } = this;
    this.doubted = undefined;
    if (doubted?.known !== this.state.simpleProductList) return;
    if (!areAdded(doubted.products, doubted.known, items)) return;
    const message = Localized.strings.cart.isAdded;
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
      answer = await query('cart', this.getQuestion(), { fetchPolicy: 'network-only' });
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

  /** Sees whether the record still holds. Another one is asked for as long as a page shows it. */
  private renew = (): void => {
    const isAnswered = this.answered === this.getKey();
    const isCartStale = !isAnswered || this.prices.state.isRegionPending;
    if (this.state.cart && isCartStale !== this.state.isCartStale) this.setState({ isCartStale });
    if (isAnswered || this.readers === 0 || this.isOrdered) return;
    // What changes just as an answer is taken finds the question still under way.
    void this.loadCart().then(cart => cart && this.renew());
  };

  /** All that a record depends on. */
  private getKey(): string {
    return JSON.stringify([this.version, this.getQuestion(), this.prices.state.benefitCard]);
  }

  private getQuestion(): QueryVariables<'cart'> {
    const { zipCode } = this.place.state;
    return { ...this.question, ...this.getRegion(), location: zipCode ? { zipCode } : undefined };
  }

  private getRegion() {
    const { branchIdBranchStockIdWhenUserOpenApp } = this.prices.state;
    return { branchIdBranchStockIdWhenUserOpenApp };
  }

  private keepToken(cartToken: string): void {
    const session = Container.get(UserProvider);
    session.setTokenData({ ...session.getTokenData(), cartToken }).catch(captureException);
  }

  private handleAddProductSuccess = ({ addCartProducts }: MutationData<'add-cart-products'>): void => {
    const { cartToken, products } = addCartProducts;
    this.keepToken(cartToken);
    this.setState(state => ({ ...this.startAnew(state), ...this.replaceProducts(products ?? []) }));
  };

  private handleUpdateProductSuccess = ({
    updateCartProducts,
  }: MutationData<'update-cart-products'>): void => {
    const products = updateCartProducts.map(
      ({ sku, skuString, qty, idPbm, isPbmApplied, programName }): CartItem => ({
        sku,
        skuString,
        qty,
        idPbm,
        isPbmApplied,
        programName,
      }),
    );
    if (!products.length) void Container.get(UserProvider).resetSessionId();
    this.setState(state => ({
      ...this.startAnew(state),
      ...this.replaceProducts(products),
      deliveries: state.deliveries,
    }));
  };

  /** Other products are delivered on other terms. The record stays until the next one is there. */
  private startAnew({ cart, isCartStale, hasCartFailed }: CartState): typeof emptyCart {
    return { ...emptyCart, cart, isCartStale, hasCartFailed };
  }

  private couponAdder =
    (name: 'add-cart-coupon' | 'add-cart-coupon-new', callbacks: CartCallbacks = {}) =>
    (coupon: string, zipCode?: string): Promise<void> => {
      const variables = {
        cartCoupon: { coupon, zipCode },
        vucCode: Container.get(UserProvider).getVucCode(),
      };
      return this.add(
        callbacks,
        // A cart has one coupon, and may be told twice of it.
        () => send(name, variables, 'repeat'),
        () => this.setState({ loading: false }),
      );
    };

  /** A change that keeps the cart busy from now until it has ended. */
  private add<Answer>(
    callbacks: CartCallbacks,
    sendChange: () => Promise<Answer>,
    take: (answer: Answer) => void,
  ): Promise<void> {
    callbacks.isLoading?.(true);
    this.setState({ loading: true });
    const sendBusy = () => {
      // The change before this one has just ended the mark.
      this.setState({ loading: true });
      return sendChange();
    };
    return this.inTurn(callbacks, sendBusy, take);
  }

  /** Sends a change once all before it are through. What `take` makes of the answer goes to the caller. */
  private async inTurn<Answer, Result>(
    { onSuccess, onError }: CartCallbacks<Result>,
    sendChange: () => Promise<Answer>,
    take: (answer: Answer) => Result,
  ): Promise<void> {
    const { owner } = this;
    const checkOwner = () => {
      if (owner !== this.owner) throw new RequestFailure(new Error('The cart has another owner'));
    };
    const run = async () => {
      let answer: Answer;
      try {
        checkOwner();
        answer = await sendChange();
        checkOwner();
      } catch (error) {
        const failure = error as RequestFailure;
        if (owner === this.owner) {
          this.setState({ loading: false });
          // Nobody knows what the cart holds now.
          if (failure.isLost) void this.loadCart();
        }
        onError?.(failure);
        return;
      }
      const result = take(answer);
      onSuccess?.(result);
    };
    const turn = this.lastChange.then(run);
    this.lastChange = turn.catch(captureException);
    this.version += 1;
    this.renew();
    await turn;
  }

  /** A change of products costs the cart its coupon, which the customer hears. One that fails costs nothing. */
  private async sendProducts<Name extends ProductMutation>(
    name: Name,
    products: CartItem[],
    whenLost: WhenLost<Name>,
  ): Promise<MutationData<Name>> {
    const answer = await send(name, { products, ...this.getRegion() }, whenLost);
    const coupon = this.state.appliedCoupons[0]?.id;
    const dropped = coupon ? await this.dropCoupon(coupon).catch(() => undefined) : undefined;
    if (coupon && dropped?.removeCartCoupon) tellCouponGone(coupon, () => void this.useCouponAgain(coupon));
    return answer;
  }

  private useCouponAgain(coupon: string): Promise<void> {
    const onSuccess = () => {
      const message = Localized.strings.checkout.coupon.successMessage;
      FlashMessageService.show({ type: FlashMessageType.Success, message });
      void this.queryCart();
    };
    return this.addCoupon({ onSuccess })(coupon, this.place.state.zipCode);
  }

  private async dropCoupon(
    coupon = this.state.appliedCoupons[0]?.id,
    isLoading?: CartCallbacks['isLoading'],
  ): Promise<RemovedCoupon> {
    if (!coupon) return undefined;
    isLoading?.(true);
    const whenLost = findRemovedCoupon(coupon, this.getQuestion());
    const answer = await send('remove-cart-coupon', { coupon }, whenLost);
    if (answer.removeCartCoupon) {
      const appliedCoupons = this.state.appliedCoupons.filter(({ id }) => id !== coupon);
      this.setState({ appliedCoupons });
    }
    return answer;
  }
}
