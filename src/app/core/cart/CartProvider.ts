import { Container } from '~/app/core/container';
import {
  type Answered,
  type MutationData,
  mutateOrThrow,
  type OperationCallbacks,
  RequestCancelled,
  RequestFailure,
  type WhenLost,
  withCallbacks,
} from '~/app/core/graphql';
import { captureException } from '~/app/core/logging';
import { FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { CartReader } from './CartReader';
import { findAdded, findRemovedCoupon } from './cartChanges';
import { type CartItem, type CartState, emptyCart } from './cartState';
import { tellCouponGone } from './tellCouponGone';

type ProductMutation = 'add-cart-products' | 'update-cart-products';
type CouponMutation = 'add-cart-coupon' | 'add-cart-coupon-new';
type RemovedCoupon = MutationData<'remove-cart-coupon'> | undefined;

/**
 * The customer's cart and its changes. Each says what came of it. They go out one after the other, so that the last
 * answer is what the back end holds.
 */
export class CartProvider extends CartReader {
  /** Replaced at every reset: what was asked for before it counts no more. */
  private owner = {};

  override resetProviderState(): void {
    this.owner = {};
    super.resetProviderState();
  }

  /** Adds units to those that the cart holds. */
  addItems(products: CartItem[]): Promise<Answered<void>> {
    return this.whileLoading(async () => {
      const getKnown = () => this.state.simpleProductList;
      const known = getKnown();
      const whenLost = findAdded(products, getKnown, this.getQuestion());
      try {
        return await this.sendProducts('add-cart-products', products, whenLost);
      } catch (error) {
        if ((error as RequestFailure).isLost) this.doubted = { products, known };
        throw error;
      }
    }, this.handleAddProductSuccess);
  }

  /** Sets the products' total quantities; 0 removes one. */
  setQuantities(products: CartItem[]): Promise<Answered<void>> {
    const sendUpdate = () => this.sendProducts('update-cart-products', products, 'repeat');
    return this.inTurn(sendUpdate, this.handleUpdateProductSuccess);
  }

  /** Whether it holds may depend on the place. The next "cart" answer has it. */
  applyCoupon(
    coupon: string,
    zipCode?: string,
    name: CouponMutation = 'add-cart-coupon-new',
  ): Promise<Answered<void>> {
    const cartCoupon = { coupon, zipCode };
    const variables = { cartCoupon, vucCode: Container.get(UserProvider).getVucCode() };
    // A cart has one coupon, and may be told twice of it.
    const sendCoupon = () => mutateOrThrow(name, variables, { whenLost: 'repeat' });
    return this.whileLoading(sendCoupon, () => this.setState({ loading: false }));
  }

  /** Without an id, takes the applied coupon back, if there is one. */
  withdrawCoupon(couponId?: string): Promise<Answered<RemovedCoupon>> {
    return this.inTurn(
      () => this.dropCoupon(couponId),
      answer => answer,
    );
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

  /** The same for those who hand over callbacks: `addProducts(callbacks)(products)`. */
  addProducts = withCallbacks((products: CartItem[]) => this.addItems(products));
  updateProducts = withCallbacks((products: CartItem[]) => this.setQuantities(products));
  addCoupon = withCallbacks((coupon: string, zipCode?: string) =>
    this.applyCoupon(coupon, zipCode, 'add-cart-coupon'),
  );
  addCouponNew = withCallbacks((coupon: string, zipCode?: string) => this.applyCoupon(coupon, zipCode));
  removeCoupon =
    ({ isLoading, ...callbacks }: OperationCallbacks<RemovedCoupon> = {}) =>
    (couponId?: string): Promise<void> => {
      const isApplied = couponId || this.state.appliedCoupons.length > 0;
      const withdraw = withCallbacks((id?: string) => this.withdrawCoupon(id));
      return withdraw(isApplied ? { isLoading, ...callbacks } : callbacks)(couponId);
    };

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

  /** A change that keeps the cart busy from now until it has ended. */
  private whileLoading<Answer>(
    sendChange: () => Promise<Answer>,
    take: (answer: Answer) => void,
  ): Promise<Answered<void>> {
    this.setState({ loading: true });
    const sendBusy = () => {
      // The change before this one has just ended the mark.
      this.setState({ loading: true });
      return sendChange();
    };
    return this.inTurn(sendBusy, take);
  }

  /** Sends a change once all before it are through. What `take` makes of the answer goes to the caller. */
  private async inTurn<Answer, Result>(
    sendChange: () => Promise<Answer>,
    take: (answer: Answer) => Result,
  ): Promise<Answered<Result>> {
    const { owner } = this;
    const session = Container.get(UserProvider);
    const customer = session.getCustomerId();
    const checkOwner = () => {
      if (owner !== this.owner) throw new RequestFailure(new Error('The cart has another owner'));
    };
    const run = async (): Promise<Answered<Result>> => {
      let answer: Answer;
      try {
        checkOwner();
        answer = await sendChange();
        checkOwner();
      } catch (failure) {
        const error = failure as RequestFailure;
        if (owner === this.owner) {
          this.setState({ loading: false });
          // Nobody knows what the cart holds now.
          if (error.isLost) void this.queryCart();
        }
        const hasLeft = customer !== undefined && customer !== session.getCustomerId();
        return { error: hasLeft ? new RequestFailure(new RequestCancelled('The customer has gone')) : error };
      }
      return { data: take(answer) };
    };
    const turn = this.lastChange.then(run);
    this.lastChange = turn.catch(captureException);
    this.refresh();
    return turn;
  }

  /** A change of products costs the cart its coupon, which the customer hears. One that fails costs nothing. */
  private async sendProducts<Name extends ProductMutation>(
    name: Name,
    products: CartItem[],
    whenLost: WhenLost<Name>,
  ): Promise<MutationData<Name>> {
    const answer = await mutateOrThrow(name, { products, ...this.getRegion() }, { whenLost });
    const coupon = this.state.appliedCoupons[0]?.id;
    const dropped = coupon ? await this.dropCoupon(coupon).catch(() => undefined) : undefined;
    if (coupon && dropped?.removeCartCoupon) tellCouponGone(coupon, () => void this.useCouponAgain(coupon));
    return answer;
  }

  private async useCouponAgain(coupon: string): Promise<void> {
    const { error } = await this.applyCoupon(coupon, this.place.state.zipCode, 'add-cart-coupon');
    // The customer has heard why not.
    if (error) return;
    const message = Localized.strings.checkout.coupon.successMessage;
    FlashMessageService.show({ type: FlashMessageType.Success, message });
    void this.queryCart();
  }

  private async dropCoupon(coupon = this.state.appliedCoupons[0]?.id): Promise<RemovedCoupon> {
    if (!coupon) return undefined;
    const whenLost = findRemovedCoupon(coupon, this.getQuestion());
    const answer = await mutateOrThrow('remove-cart-coupon', { coupon }, { whenLost });
    if (answer.removeCartCoupon) {
      const appliedCoupons = this.state.appliedCoupons.filter(({ id }) => id !== coupon);
      this.setState({ appliedCoupons });
    }
    return answer;
  }
}
