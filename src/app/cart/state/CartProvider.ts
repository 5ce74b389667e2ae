import { Container } from '~/app/core/container';
import {
  type MutationData,
  type MutationName,
  type MutationVariables,
  mutate,
  type QueryData,
  type QueryVariables,
  query,
  RequestFailure,
  rethrow,
} from '~/app/core/graphql';
import { captureException, LogService } from '~/app/core/logging';
import { FlashMessageDuration, FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { PriceProvider } from '~/app/core/region';
import { UserProvider } from '~/app/core/session';
import { CartStore } from './CartStore';
import { toCartItem } from './cartItems';
import { type CartItem, initialCart } from './cartState';

/** What the caller of an operation hears. An indicator that starts at `isLoading` ends with one of the other two. */
export interface CartCallbacks<Result = void> {
  isLoading?: (isLoading: boolean) => void;
  onSuccess?: (result: Result) => void;
  onError?: (error: RequestFailure) => void;
}

type ProductMutation = 'add-cart-products' | 'update-cart-products';
type RemovedCoupon = MutationData<'remove-cart-coupon'> | undefined;

/** Rejects with the failure. */
const send = async <Name extends MutationName>(name: Name, variables: MutationVariables<Name>) =>
  (await mutate(name, variables, { onError: rethrow })) as MutationData<Name>;

const getRegion = () => {
  const { branchIdBranchStockIdWhenUserOpenApp } = Container.get(PriceProvider).state;
  return { branchIdBranchStockIdWhenUserOpenApp };
};

const askForCart = (variables?: QueryVariables<'cart'>, onError?: (error: RequestFailure) => void) =>
  query('cart', { ...variables, ...getRegion() }, { fetchPolicy: 'network-only', onError });

/**
 * The customer's cart. An operation takes its callbacks first and gives the function that does the work. Changes go
 * out one after the other, so that the last answer is what the back end holds.
 */
export class CartProvider extends CartStore {
  private lastChange: Promise<unknown> = Promise.resolve();
  /** Replaced at every reset: what was asked for before it counts no more. */
  private owner = {};

  override resetProviderState(): void {
    this.owner = {};
    this.lastChange = Promise.resolve();
    super.resetProviderState();
  }

  /** Adds units to those that the cart holds. */
  addProducts =
    (callbacks: CartCallbacks = {}) =>
    (products: CartItem[]): Promise<void> =>
      this.add(
        callbacks,
        () => this.sendProducts('add-cart-products', products),
        this.handleAddProductSuccess,
      );

  /** Sets the products' total quantities; 0 removes one. */
  updateProducts =
    (callbacks: CartCallbacks = {}, keepZipCode = false) =>
    (products: CartItem[]): Promise<void> => {
      callbacks.isLoading?.(true);
      const sendUpdate = () => this.sendProducts('update-cart-products', products);
      return this.inTurn(callbacks, sendUpdate, answer =>
        this.handleUpdateProductSuccess(answer, keepZipCode),
      );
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

  /**
   * Asks for the cart once no change is under way, and again when a change has overtaken the answer. Whoever asks
   * hands the answer to `handleCartQuerySuccess`.
   */
  async queryCart(
    variables?: QueryVariables<'cart'>,
    onError?: (error: RequestFailure) => void,
  ): Promise<QueryData<'cart'> | undefined> {
    const { lastChange } = this;
    await lastChange;
    const answer = await askForCart(variables, onError);
    return answer && lastChange !== this.lastChange ? this.queryCart(variables, onError) : answer;
  }

  handleCartQuerySuccess({ cart: { message, cart } }: QueryData<'cart'>, keepOtherFields = true): void {
    if (message) {
      const messageDuration = FlashMessageDuration.Long;
      FlashMessageService.show({ type: FlashMessageType.Error, message, messageDuration });
    }
    const products = cart.products.map(toCartItem);
    const description = products.length ? 'carregou com produtos' : 'carregou "Sua cesta está vazia"';
    Container.get(LogService).eventCustom({ event: 'produtos', description });
    this.setState({
      ...(!keepOtherFields && initialCart),
      ...this.replaceProducts(products),
      shorterProductList: cart.products.map(({ sku, name, qty, image }) => ({ sku, name, qty, image })),
      appliedCoupons: cart.appliedCoupons ?? [],
      benviraDebit: cart.benviraDebit,
    });
  }

  private handleAddProductSuccess = ({ addCartProducts }: MutationData<'add-cart-products'>): void => {
    const { cartToken, products } = addCartProducts;
    const session = Container.get(UserProvider);
    void session.setTokenData({ ...session.getTokenData(), cartToken });
    this.setState({ ...initialCart, ...this.replaceProducts(products ?? []) });
  };

  private handleUpdateProductSuccess(
    { updateCartProducts }: MutationData<'update-cart-products'>,
    keepZipCode: boolean,
  ): void {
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
    this.setState(({ zipCode, deliveries }) => ({
      ...initialCart,
      ...this.replaceProducts(products),
      zipCode: keepZipCode ? zipCode : initialCart.zipCode,
      deliveries,
    }));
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
        () => send(name, variables),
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
        // The back end may have done what its lost answer would have told.
        const cart = failure.isLost && owner === this.owner ? await askForCart() : undefined;
        if (owner === this.owner) {
          if (cart) this.handleCartQuerySuccess(cart);
          this.setState({ loading: false });
        }
        onError?.(failure);
        return;
      }
      const result = take(answer);
      onSuccess?.(result);
    };
    const turn = this.lastChange.then(run);
    this.lastChange = turn.catch(captureException);
    await turn;
  }

  /** A change of products costs the cart its coupon. Both go out together, and the coupon's end may fail. */
  private async sendProducts<Name extends ProductMutation>(
    name: Name,
    products: CartItem[],
  ): Promise<MutationData<Name>> {
    const coupon = this.dropCoupon().catch(() => undefined);
    try {
      return await send(name, { products, ...getRegion() });
    } finally {
      await coupon;
    }
  }

  private async dropCoupon(
    coupon = this.state.appliedCoupons[0]?.id,
    isLoading?: CartCallbacks['isLoading'],
  ): Promise<RemovedCoupon> {
    if (!coupon) return undefined;
    isLoading?.(true);
    const answer = await send('remove-cart-coupon', { coupon });
    if (answer.removeCartCoupon) {
      const appliedCoupons = this.state.appliedCoupons.filter(({ id }) => id !== coupon);
      this.setState({ appliedCoupons });
    }
    return answer;
  }
}
