import { BenviraProvider } from '~/app/benefits';
import { PrimeProvider } from '~/app/core/address';
import { CartProvider, type CartRecord } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { isSameZipCode } from '~/app/core/format';
import { mutate } from '~/app/core/graphql';
import { Navigation } from '~/app/core/navigation';
import { PriceProvider } from '~/app/core/region';
import { StateContainer } from '~/app/core/StateContainer';
import { SubscriptionCartProvider } from '~/app/subscriptions';
import { freightEvents } from '../freightEvents';
import { AccessAvailabilityProvider } from '../region';
import { type CartProduct, codeOf } from './CartProduct';
import { cartEvents } from './cartEvents';
import { CartQuotesProvider } from './freight/CartQuotesProvider';
import { showUnavailableDeliveryMessage } from './freight/regionalMessages';
import { OwnCouponWatch } from './OwnCouponWatch';

interface CartPageState {
  /** The page waits for its first answer, or for one after a failure. */
  loadingFullScreen: boolean;
  /** Tells the customer that the brand's own coupon has come into the cart. */
  showCouponZQfeedback: boolean;
}

const unopened: CartPageState = { loadingFullScreen: true, showCouponZQfeedback: false };
const noProducts: CartProduct[] = [];

/** What cart pages add to the cart: quotes, what the region can get, and messages. All open ones share it. */
export class CartPageProvider extends StateContainer<CartPageState> {
  state = unopened;
  private readonly cart = Container.get(CartProvider);
  private readonly region = Container.get(AccessAvailabilityProvider);
  private readonly quotes = Container.get(CartQuotesProvider);
  private ownCoupon = new OwnCouponWatch();
  private openPages = 0;
  private stopReading?: () => void;
  private lastRecord?: CartRecord;
  private isCouponTold = false;

  constructor() {
    super();
    this.cart.subscribe(this.followCart);
  }

  get products(): readonly CartProduct[] {
    return this.cart.state.cart?.products ?? noProducts;
  }

  /** A page has opened. Each `open` has its `leave`. */
  async open(): Promise<void> {
    this.openPages += 1;
    this.stopReading ??= this.cart.read();
    await this.load();
  }

  /** Loads the cart for a page that has just opened, and again for one that could not. */
  async load(): Promise<void> {
    this.quotes.isOnScreen = true;
    this.setState(unopened);
    // Couriers' offers change with the hour.
    this.quotes.reset();
    this.lastRecord = undefined;
    this.ownCoupon = new OwnCouponWatch();
    this.isCouponTold = false;
    this.quotes.askAhead();
    const membership = Container.get(PrimeProvider).getIsPrime();
    const cart = await this.cart.queryCart();
    this.setState({ loadingFullScreen: false });
    if (!cart) return;

    // A member's delivery has conditions of its own.
    void membership.then(() => this.getShippingListAndSellersMarketplace());
    cartEvents.opened(cart);
    void cartEvents.sendLinxEventCart();
    if (!(await this.region.isCartEligible(cart.products))) return;
    if (this.region.state.deliveryAtHome) await this.checkRegion(cart.products);
    else this.showBottomSheetAccessAvailability(cart.products);
  }

  /** The customer comes back to the page, and may have changed the cart or the address meanwhile. */
  async appear(): Promise<void> {
    this.quotes.isOnScreen = true;
    if (this.state.loadingFullScreen) return;
    await this.cart.queryCart();
    await this.checkRegion(this.products);
    this.handleProductsAvailabilityList();
  }

  disappear(): void {
    this.quotes.isOnScreen = false;
  }

  /** A page has closed. What all of them share goes with the last one. */
  async leave(): Promise<void> {
    this.openPages -= 1;
    if (this.openPages > 0) return;
    this.disappear();
    this.stopReading?.();
    this.stopReading = undefined;
    this.setState(unopened);
    if (this.region.state.accessAvailabilityEnabled) await this.region.clearProviderState();
  }

  /** After an attempt to change a quantity, whatever came of it. */
  handleProductQtyChange = async (): Promise<void> => {
    this.quotes.askAhead();
    await this.cart.queryCart();
    void cartEvents.sendLinxEventCart();
  };

  handleProductRemove = async (removed: CartProduct): Promise<void> => {
    const rest = this.products.filter(product => codeOf(product) !== codeOf(removed));
    await this.checkRegionWithout(removed, rest);
    await this.cart.queryCart();
    void cartEvents.sendLinxEventCart();
    if (!removed.pbm?.isApplied) return;
    const { branchIdBranchStockIdWhenUserOpenApp } = Container.get(PriceProvider).state;
    const codes = { skus: [removed.sku], skusString: [String(removed.sku)] };
    const variables = { ...codes, branchIdBranchStockIdWhenUserOpenApp };
    await mutate('deactivate-pbm', variables, { whenLost: 'repeat' });
  };

  /** Quotes the cart for the postal code in force, or moves to the one that the customer has typed. */
  getShippingListAndSellersMarketplace = async (typedCode?: string): Promise<void> => {
    // A sheet that closes names the code in force: that is nobody's choice.
    if (typedCode && !isSameZipCode(typedCode, this.cart.state.zipCode)) {
      this.quotes.setState({ isInvalidZipCode: false });
      this.cart.changeZipcode(typedCode);
      await this.cart.queryCart();
    }
    await this.quotes.getShippingListAndSellersMarketplace(this.products);
  };

  /** Whoever has given the brand's own coupon up at the checkout isn't told any more that it holds. */
  handleChangeCoupons = (): void => {
    if (!this.cart.state.cart?.CouponZQ) this.closeCouponFeedback();
  };

  closeCouponFeedback = (): void => this.setState({ showCouponZQfeedback: false });

  /** Each new record of the cart has quotes of its own. */
  private followCart = (): void => {
    const { cart, isCartStale, message } = this.cart.state;
    // The next one is another customer's, or for another order.
    if (!cart) this.ownCoupon = new OwnCouponWatch();
    if (!this.openPages || !cart || isCartStale || cart === this.lastRecord) return;
    this.lastRecord = cart;
    this.ownCoupon.follow(cart, message);
    this.tellOwnCoupon(cart);
    Container.get(BenviraProvider).setShowFreeShipping(cart);
    void Container.get(SubscriptionCartProvider).revalidateCart();
    void this.getShippingListAndSellersMarketplace();
  };

  /** The brand's own coupon comes and goes with the cart's total. Who is on another page hears on their return that it came. */
  private tellOwnCoupon({ CouponZQ }: CartRecord): void {
    const isHeld = Boolean(CouponZQ);
    if (isHeld === this.isCouponTold || (isHeld && !this.quotes.isOnScreen)) return;
    this.isCouponTold = isHeld;
    this.setState({ showCouponZQfeedback: isHeld });
  }

  /** What has to be kept cool is only handed out in the stores; without it the others may have a choice. */
  private async checkRegionWithout(removed: CartProduct, rest: readonly CartProduct[]): Promise<void> {
    const { region } = this;
    if (!region.state.accessAvailabilityEnabled) return;
    const hasChoice = region.hasAccessAvailabilityProduct(rest) && !region.hasThermolabileProduct(rest);
    if (region.isThermolabile(removed) && hasChoice) this.showBottomSheetAccessAvailability(rest);
    await this.checkRegion(rest);
  }

  private async checkRegion(products: readonly CartProduct[]): Promise<void> {
    const { region } = this;
    if (await region.shouldValidateCart(products)) await region.checkProductsAvailability(products);
  }

  private handleProductsAvailabilityList(): void {
    const { region } = this;
    if (!region.state.shouldValidateCart || !region.hasUnavailableProductsOnCart()) return;
    freightEvents.unavailableDeliveryShown();
    showUnavailableDeliveryMessage();
  }

  private showBottomSheetAccessAvailability(products: readonly CartProduct[]): void {
    if (!this.quotes.isOnScreen) return;
    Navigation.showOverlay('BottomSheetAccessAvailability', {
      products,
      setZipcodeShipping: this.getShippingListAndSellersMarketplace,
    });
  }
}
