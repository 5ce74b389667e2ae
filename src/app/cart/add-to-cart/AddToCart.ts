import { addedText, type CartItem, CartProvider, findCartItem } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { PbmStatusType } from '~/app/core/enums';
import type { RequestFailure } from '~/app/core/graphql';
import { FlashMessageDuration, FlashMessageService, FlashMessageType, showError } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import { StateContainer } from '~/app/core/StateContainer';
import { UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { type PbmActivationResult, PbmProvider } from '~/app/laboratory';
import { SubscriptionCartProvider } from '~/app/subscriptions';
import { AccessAvailabilityProvider } from '../region';
import { addToCartEvents } from './addToCartEvents';
import type { AddCartCompleteProps, QuantityChange } from './addToCartTypes';

const PRODUCT_PAGE = '/produto';

interface ControlState {
  loading: boolean;
  /** The cart has the discount of another laboratory's programme: buy without? */
  isModalVisible: boolean;
}

/** The items as a programme lets them be bought; nothing once the customer knows why not. */
type Granted = CartItem[] | undefined;

const isGranted = ({ status }: PbmActivationResult) => status === PbmStatusType.sucesso;

const withDiscount = ([first, ...others]: CartItem[]): Granted =>
  first && [{ ...first, isPbmApplied: true }, ...others];

const unitsOf = ([first]: CartItem[]) => {
  const { sku, skuString, qty = 1 } = first ?? {};
  return { sku, skuString, qty };
};

/** The road of a product from its button into the cart: what the region has, the laboratory's programme, the cart. */
export class AddToCart extends StateContainer<ControlState> {
  state: ControlState = { loading: false, isModalVisible: false };
  private readonly cart = Container.get(CartProvider);
  private readonly region = Container.get(AccessAvailabilityProvider);
  private readonly programme = Container.get(PbmProvider);
  private readonly session = Container.get(UserProvider);
  /** Whether the region has as many as the stepper is to show. */
  private question?: Promise<boolean>;
  /** The quantity that the customer last asked for. */
  private lastQty = 1;
  /** What another programme's discount keeps out of the cart. */
  private conflicting: CartItem[] = [];

  constructor(private props: AddCartCompleteProps) {
    super();
  }

  /** Keeps up with what the owner says. */
  follow(props: AddCartCompleteProps): void {
    this.props = props;
  }

  getCartQty = (): number => findCartItem(this.cart.state.simpleProductList, this.props.product)?.qty ?? 0;

  /** Asked before a quantity is raised. A refusal has been explained by then. */
  shouldAllowQtyChange = async (value: number): Promise<boolean> => {
    const { loading, isSomeProductQuantityAboutToChange } = this.cart.state;
    if (loading || isSomeProductQuantityAboutToChange) return false;
    const { product, qtyCart } = this.props;
    if (!this.region.isProductEligible(product)) return true;
    // The owner's quantity comes on top of the cart's; otherwise the stepper shows the cart's own.
    const inCart = qtyCart === undefined ? 0 : this.getCartQty();
    return this.whileBusy(async () => {
      this.question = this.isInRegion(value, inCart, 80);
      const isAllowed = await this.question;
      this.question = undefined;
      return isAllowed;
    });
  };

  /** Waits until the owner has the quantity that the customer has tapped. */
  settled = async (): Promise<void> => {
    while (this.question) {
      await this.question;
      // The stepper takes the answer first, and may have the next question.
      await new Promise(resolve => setTimeout(resolve));
    }
  };

  handleAddProducts = async (items: CartItem[]): Promise<void> => {
    if (this.state.loading) return;
    await this.whileBusy(async () => {
      const inCart = this.getCartQty();
      const { qty } = unitsOf(items);
      const isAvailable = await this.isInRegion(qty, inCart);
      if (!isAvailable && inCart) AccessAvailabilityProvider.showProductUnavailableQuantityInCartMessage();
      if (!isAvailable || this.cart.state.loading) return;

      const { product } = this.props;
      this.lastQty = qty;
      addToCartEvents.ordered(this.props);
      if (product.pbm?.isApplied) await this.addToCart(await this.preAuth(items));
      else if (this.showsProgramme() && !this.session.isLogged()) this.openProduct();
      else if (this.showsProgramme() && product.pbm) await this.addToCart(await this.activatePbm(items));
      else {
        await this.addToCart(items);
        // Only what the bar at a page's foot sells goes unreported.
        if (this.props.fixedFooterHeight === undefined)
          void addToCartEvents.sendLinxEventAddCart(this.props, items);
      }
    });
  };

  /** A busy cart refuses the change; the stepper then shows the cart's quantity again. */
  handleUpdateCart = async ({ update }: QuantityChange): Promise<void> => {
    if (this.cart.state.loading) return;
    const { qty } = unitsOf(update);
    const added = qty - this.getCartQty();
    this.lastQty = qty;
    await this.whileChanging(async () => {
      if (this.showsProgramme() && !this.session.isLogged()) this.openProduct();
      else if (this.showsProgramme() && this.props.product.pbm)
        await this.updateCart(await this.preAuth(update), added);
      else await this.updateCart(update, added);
    });
  };

  handleRemoveProduct = (items: CartItem[]): Promise<void> =>
    this.whileChanging(() => this.updateCart(items, -this.lastQty));

  /** Buys without the laboratory's discount, since the cart has another's. */
  onPbmConflict = async (): Promise<void> => {
    this.onCloseModalConflict();
    await this.whileBusy(async () => {
      const answer = await this.programme.findDiscountedSkus();
      if (answer.error) {
        if (!answer.error.isForNobody) showError(answer.error.message);
        return;
      }
      const hasDiscount = answer.data.listActivatePbmSkus.includes(this.props.product.skuString);
      await this.addToCart(hasDiscount ? await this.deactivatePbm(this.conflicting) : this.conflicting);
    });
  };

  onCloseModalConflict = (): void => this.setState({ isModalVisible: false });

  /** Asks whether the programme pays for so many units at the price that is in force. */
  private async preAuth(items: CartItem[]): Promise<Granted> {
    const { screenName } = this.props;
    const { cartToken } = this.session.getTokenData() ?? {};
    const units = {
      ...unitsOf(items),
      addCartQty: screenName === PRODUCT_PAGE,
      cartToken,
      token: this.session.getToken(),
    };
    const answer = await this.programme.authorize(units, screenName);
    if (answer.error) return this.tellFailure(answer.error);
    const { preAuth } = answer.data;
    // A discount that holds no more leaves the owner with another price to show.
    if (!isGranted(preAuth)) showError(preAuth.message || Localized.strings.errors.genericErrorMessage);
    this.props.handleUpdateProduct?.(preAuth);
    return isGranted(preAuth) ? withDiscount(items) : undefined;
  }

  private async activatePbm(items: CartItem[]): Promise<Granted> {
    const { product, screenName } = this.props;
    if (!this.programme.isBuyPbmFromProductListEnable()) return this.openProduct();
    if (!this.programme.isValidPbmRules(this.cart.state.pbmData, product, screenName)) {
      this.conflicting = items;
      this.setState({ isModalVisible: true });
      return undefined;
    }
    const units = { ...unitsOf(items), cpf: this.session.getUserCPF() };
    const answer = await this.programme.activate(units, screenName);
    if (answer.error) return this.tellFailure(answer.error);
    return isGranted(answer.data.activatePbm) ? withDiscount(items) : this.leaveToProductPage();
  }

  private async deactivatePbm(items: CartItem[]): Promise<Granted> {
    const { product, screenName } = this.props;
    const answer = await this.programme.deactivate(product, screenName);
    if (answer.error) return this.tellFailure(answer.error);
    return isGranted(answer.data.deactivatePbm) ? items : this.leaveToProductPage();
  }

  private async addToCart(items: Granted): Promise<void> {
    if (!items) return;
    const { error } = await this.cart.addItems(items);
    if (error) {
      addToCartEvents.notAdded(this.props);
      return;
    }
    const { qty } = unitsOf(items);
    if (this.getCartQty() === qty) this.forgetSubscription();
    addToCartEvents.added(this.props, qty);
    this.showCartMessage(addedText(qty));
  }

  /** The cart had none of the product, though this phone may have thought so: what comes now is bought once. */
  private forgetSubscription(): void {
    const { sku, skuString } = this.props.product;
    void Container.get(SubscriptionCartProvider).deleteItemSubscriptionCart(String(sku || skuString));
  }

  /** `added` says how many units come, or go when it is below 0. */
  private async updateCart(items: Granted, added: number): Promise<void> {
    if (!items) return;
    const { error } = await this.cart.setQuantities(items);
    if (error) return;
    addToCartEvents.quantityChanged(this.props, added);
    this.showCartMessage(Localized.strings.productDetail.messages.updated);
  }

  private showCartMessage(message: string): void {
    FlashMessageService.show({
      message,
      type: FlashMessageType.Success,
      link: Localized.strings.productDetail.messages.goToCart,
      onLinkTap: this.props.onLinkTapFlashMessage ?? (() => Navigation.push('CartPage')),
      offsetHeight: this.props.fixedFooterHeight ?? 0,
      messageDuration: FlashMessageDuration.Long + FlashMessageDuration.Short,
    });
  }

  private showsProgramme(): boolean {
    return Boolean(this.props.isShowPbmPrice) && this.props.screenName !== PRODUCT_PAGE;
  }

  private openProduct(): undefined {
    this.props.handleTapProductShowingPbmPrice?.();
  }

  private leaveToProductPage(): undefined {
    this.props.redirectToPdp?.();
  }

  private tellFailure({ message, graphQLErrors, isForNobody }: RequestFailure): undefined {
    if (isForNobody) return;
    const code = graphQLErrors[0]?.extensions?.exception?.internal_code;
    if (this.props.redirectToPdp && code !== 'QTY_REQUESTED_UNAUTHORIZED') this.leaveToProductPage();
    else showError(message);
  }

  private isInRegion(qty: number, inCart: number, offsetHeight = 0): Promise<boolean> {
    const { product, screenName } = this.props;
    return this.region.validateProductQuantityChange(product, qty, { offsetHeight }, inCart, { screenName });
  }

  private toggleLoading = (loading: boolean): void => this.setState({ loading });

  private async whileBusy<Result>(work: () => Promise<Result>): Promise<Result> {
    this.toggleLoading(true);
    try {
      return await work();
    } finally {
      this.toggleLoading(false);
    }
  }

  /** No other quantity may be changed meanwhile. */
  private async whileChanging(change: () => Promise<void>): Promise<void> {
    this.cart.setProductQuantityAboutToChange(true);
    try {
      await this.whileBusy(change);
    } finally {
      this.cart.setProductQuantityAboutToChange(false);
    }
  }
}
