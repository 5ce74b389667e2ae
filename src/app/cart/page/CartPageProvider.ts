import { packageService } from '@zq-bc/ports';
import { BenviraProvider } from '~/app/benefits';
import { PrimeProvider } from '~/app/core/address';
import { Container } from '~/app/core/container';
import { CustomerContainer } from '~/app/core/customerState';
import { mutate } from '~/app/core/graphql';
import { Navigation } from '~/app/core/navigation';
import { PriceProvider } from '~/app/core/region';
import { UserProvider } from '~/app/core/session';
import { singleFlight } from '~/app/core/singleFlight';
import type { CartFragment } from '~/app/data/graphql/operations.generated';
import { AccessAvailabilityProvider } from '../region';
import { CartProvider } from '../state';
import { type CartProduct, codeOf } from './CartProduct';
import { cartEvents } from './cartEvents';
import { CartQuotesProvider } from './freight/CartQuotesProvider';
import { freightEvents } from './freight/freightEvents';
import { showUnavailableDeliveryMessage } from './freight/regionalMessages';
import { OwnCouponWatch } from './OwnCouponWatch';

interface CartPageState {
  /** The cart as the back end last told it. */
  cart?: CartFragment;
  /** The page waits for its first answer, or for one after a failure. */
  loadingFullScreen: boolean;
  hasFailed: boolean;
  /** Another region's prices are on their way. */
  branchIdStockIdLoading: boolean;
  /** The brand's own coupon is in the cart, which the customer is told once. */
  showCouponZQfeedback: boolean;
}

const unopened: CartPageState = {
  cart: undefined,
  loadingFullScreen: true,
  hasFailed: false,
  branchIdStockIdLoading: false,
  showCouponZQfeedback: false,
};

const noProducts: CartProduct[] = [];

/** What the cart page shows. Every change of a product, a quantity, the place or the region ends in a new answer. */
export class CartPageProvider extends CustomerContainer<CartPageState> {
  state = unopened;
  private readonly cart = Container.get(CartProvider);
  private readonly region = Container.get(AccessAvailabilityProvider);
  private readonly ownCoupon = new OwnCouponWatch();
  /** Nothing may open over the page that the customer has gone to. */
  private isOnScreen = false;

  /** Loads the cart. Whoever asks meanwhile waits for the same answer, which no change has overtaken. */
  readonly cartQuery = singleFlight(() => this.loadCart());

  constructor() {
    super();
    const prices = Container.get(PriceProvider);
    let pair = prices.state.branchIdBranchStockIdWhenUserOpenApp;
    prices.subscribe(() => {
      const { branchIdBranchStockIdWhenUserOpenApp: next } = prices.state;
      if (next !== pair && this.state.cart) void this.newCartQuery();
      pair = next;
    });
  }

  override reset(): void {
    this.setState({ cart: undefined });
  }

  get products(): readonly CartProduct[] {
    return this.state.cart?.products ?? noProducts;
  }

  /** Loads the cart for a page that has just opened, and again for one that could not. */
  async open(): Promise<void> {
    this.isOnScreen = true;
    this.setState(unopened);
    // Couriers' offers change with the hour.
    Container.get(CartQuotesProvider).reset();
    await this.takeSelectedAddress();
    const membership = Container.get(PrimeProvider).getIsPrime();
    await this.cartQuery();
    const { cart } = this.state;
    if (!cart) return;

    this.setState({ showCouponZQfeedback: Boolean(cart.CouponZQ) });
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
    this.isOnScreen = true;
    if (this.state.loadingFullScreen) return;
    if (!this.region.state.submitInvalidCart) await this.takeSelectedAddress();
    await this.cartQuery();
    await this.checkRegion(this.products);
    this.handleProductsAvailabilityList();
  }

  disappear(): void {
    this.isOnScreen = false;
  }

  async leave(): Promise<void> {
    this.disappear();
    if (this.region.state.accessAvailabilityEnabled) await this.region.clearProviderState();
  }

  /** Prices of a region that has just become known. */
  async newCartQuery(): Promise<void> {
    this.setState({ branchIdStockIdLoading: true });
    await this.cartQuery();
    this.setState({ branchIdStockIdLoading: false });
  }

  /** After an attempt to change a quantity, whatever came of it. */
  async handleProductQtyChange(): Promise<void> {
    const coupon = this.state.cart?.CouponZQ;
    await this.cartQuery();
    this.checkOwnCoupon(coupon ?? this.state.cart?.CouponZQ);
    void cartEvents.sendLinxEventCart();
  }

  async handleProductRemove(removed: CartProduct): Promise<void> {
    const { CouponZQ: coupon } = this.state.cart ?? {};
    const rest = this.products.filter(product => codeOf(product) !== codeOf(removed));
    await this.checkRegionWithout(removed, rest);
    await this.cartQuery();
    this.checkOwnCoupon(coupon);
    void cartEvents.sendLinxEventCart();
    if (!removed.pbm?.isApplied) return;
    const { branchIdBranchStockIdWhenUserOpenApp } = Container.get(PriceProvider).state;
    const codes = { skus: [removed.sku], skusString: [String(removed.sku)] };
    await mutate('deactivate-pbm', { ...codes, branchIdBranchStockIdWhenUserOpenApp });
  }

  getShippingListAndSellersMarketplace = (typedCode?: string): Promise<void> =>
    Container.get(CartQuotesProvider).getShippingListAndSellersMarketplace(this.products, typedCode);

  /** The checkout has changed the coupon: the total is right again before the customer comes back. */
  handleChangeCoupons = (): void => void this.cartQuery();

  closeCouponFeedback = (): void => this.setState({ showCouponZQfeedback: false });

  private async loadCart(): Promise<void> {
    const answer = await this.cart.queryCart();
    if (!answer) {
      this.setState({ hasFailed: true, loadingFullScreen: false });
      return;
    }
    const { cart, cartToken } = answer.cart;
    packageService('CartRepository')?.setCart(answer);
    const session = Container.get(UserProvider);
    await session.setTokenData({ ...session.getTokenData(), cartToken });
    this.cart.handleCartQuerySuccess(answer);
    this.setState({ cart, hasFailed: false, loadingFullScreen: false });
    Container.get(BenviraProvider).setShowFreeShipping(cart);
    void this.getShippingListAndSellersMarketplace();
  }

  private async takeSelectedAddress(): Promise<void> {
    await this.cart.updateZipCodeFromGlobalAddress();
    await this.region.updateZipCodeFromGlobalAddress();
  }

  private checkOwnCoupon(coupon: CartFragment['CouponZQ'] = null): void {
    if (coupon) this.ownCoupon.showMessageNRP(coupon.cds, this.products);
  }

  /** What has to be kept cool goes only by the stores' own couriers; without it the others may have a choice. */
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
    if (!this.isOnScreen) return;
    Navigation.showOverlay('BottomSheetAccessAvailability', {
      products,
      setZipcodeShipping: this.getShippingListAndSellersMarketplace,
    });
  }
}
