import { type CartItem, CartProvider, findCartItem } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { PbmStatusType } from '~/app/core/enums';
import type { RequestFailure } from '~/app/core/graphql';
import { FlashMessageDuration, FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import { StateContainer } from '~/app/core/StateContainer';
import { LinxImpulseService, SearchProvider } from '~/app/core/search';
import { UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { PbmProvider, type ProgrammeAnswer } from '~/app/laboratory';
import { AccessAvailabilityProvider } from '../region';
import type { AddCartCompleteProps, QuantityChange } from './addToCartTypes';
import { benefitEvents } from './benefitEvents';
import { triggerEventAddToCartTrade, triggerEventRemoveFromCartTrade } from './tradeEvents';

const PRODUCT_PAGE = '/produto';

interface ControlState {
  loading: boolean;
  /** The cart has the discount of another laboratory's programme: buy without? */
  isModalVisible: boolean;
}

/** What is on its way into the cart. */
interface Order {
  items: CartItem[];
  isUpdate: boolean;
  /** Units that come or, with `isAddToCart` false, go. */
  updateQty: number;
  isAddToCart: boolean;
}

/** The road of a product from its button into the cart: what the region has, the laboratory's programme, the cart. */
export class AddToCart extends StateContainer<ControlState> {
  state: ControlState = { loading: false, isModalVisible: false };
  private readonly cart = Container.get(CartProvider);
  private readonly region = Container.get(AccessAvailabilityProvider);
  private readonly programme = Container.get(PbmProvider);
  private readonly session = Container.get(UserProvider);
  private order?: Order;
  /** Whether the region has as many as the stepper is to show. */
  private question?: Promise<boolean>;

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
    const { product, qtyCart, screenName } = this.props;
    if (!this.region.isProductEligible(product)) return true;
    this.toggleLoading(true);
    // The owner's quantity comes on top of the cart's; otherwise the stepper shows the cart's own.
    const inCart = qtyCart === undefined ? 0 : this.getCartQty();
    this.question = this.region.validateProductQuantityChange(product, value, { offsetHeight: 80 }, inCart, {
      screenName,
    });
    const isAllowed = await this.question;
    this.question = undefined;
    this.toggleLoading(false);
    return isAllowed;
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
    const { product, screenName } = this.props;
    const inCart = this.getCartQty();
    const qty = items[0]?.qty ?? 1;
    this.toggleLoading(true);
    const isAvailable = await this.region.validateProductQuantityChange(
      product,
      qty,
      { offsetHeight: 0 },
      inCart,
      { screenName },
    );
    if (!isAvailable && inCart) AccessAvailabilityProvider.showProductUnavailableQuantityInCartMessage();
    if (!isAvailable || this.cart.state.loading) {
      this.toggleLoading(false);
      return;
    }
    this.order = { items, isUpdate: false, isAddToCart: true, updateQty: qty };
    benefitEvents.clicked(product, screenName);
    if (product.pbm?.isApplied) await this.preAuth();
    else if (this.showsProgramme() && !this.session.isLogged()) this.openProduct();
    else if (this.showsProgramme() && product.pbm) await this.activatePbm();
    else {
      await this.addToCart();
      await this.sendLinxEventAddCart(items);
    }
  };

  /** A busy cart refuses the change; the stepper then shows the cart's quantity again. */
  handleUpdateCart = async ({ update }: QuantityChange): Promise<void> => {
    if (this.cart.state.loading) return;
    const added = (update[0]?.qty ?? 0) - this.getCartQty();
    this.order = { items: update, isUpdate: true, isAddToCart: added > 0, updateQty: Math.abs(added) };
    this.cart.setProductQuantityAboutToChange(true);
    if (this.showsProgramme() && !this.session.isLogged()) this.openProduct();
    else if (this.showsProgramme() && this.props.product.pbm) await this.preAuth();
    else await this.updateCart();
  };

  handleRemoveProduct = async (items: CartItem[]): Promise<void> => {
    const updateQty = this.order?.items[0]?.qty ?? 1;
    this.order = { items, isUpdate: true, isAddToCart: false, updateQty };
    this.cart.setProductQuantityAboutToChange(true);
    await this.updateCart();
  };

  /** Buys without the laboratory's discount, since the cart has another's. */
  onPbmConflict = async (): Promise<void> => {
    this.onCloseModalConflict();
    const { product } = this.props;
    await this.programme.listActivatePbmSkus({
      isLoading: this.toggleLoading,
      onSuccess: ({ listActivatePbmSkus }) =>
        void (listActivatePbmSkus.includes(product.skuString) ? this.deactivatePbm() : this.addToCart()),
      onError: ({ message }) => {
        this.finish();
        FlashMessageService.show({ type: FlashMessageType.Error, message });
      },
    })();
  };

  onCloseModalConflict = (): void => this.setState({ isModalVisible: false });

  private toggleLoading = (loading: boolean): void => this.setState({ loading });

  private finish(): void {
    this.toggleLoading(false);
    this.cart.setProductQuantityAboutToChange(false);
  }

  private showsProgramme(): boolean {
    return Boolean(this.props.isShowPbmPrice) && this.props.screenName !== PRODUCT_PAGE;
  }

  private openProduct(): void {
    this.finish();
    this.props.handleTapProductShowingPbmPrice?.();
  }

  private async addToCart(): Promise<void> {
    const { product } = this.props;
    const { items = [], updateQty = 0 } = this.order ?? {};
    await this.cart.addProducts({
      isLoading: this.toggleLoading,
      onSuccess: () => {
        benefitEvents.added(product);
        this.finish();
        this.showCartMessage(`${updateQty} ${Localized.strings.productDetail.messages.added}`);
        triggerEventAddToCartTrade(this.props, updateQty);
      },
      onError: () => {
        benefitEvents.failed(product);
        this.finish();
      },
    })(items);
  }

  private async updateCart(): Promise<void> {
    const { items = [], isAddToCart, updateQty = 0 } = this.order ?? {};
    const report = isAddToCart ? triggerEventAddToCartTrade : triggerEventRemoveFromCartTrade;
    await this.cart.updateProducts({
      isLoading: this.toggleLoading,
      onSuccess: () => {
        this.finish();
        this.showCartMessage(Localized.strings.productDetail.messages.updated);
        report(this.props, updateQty);
      },
      onError: () => this.finish(),
    })(items);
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

  /** Tells the search service, which learns from it what to recommend. */
  private async sendLinxEventAddCart(items: CartItem[]): Promise<void> {
    if (!(await Container.get(SearchProvider).getEnableLinxCart())) return;
    const price = this.props.product.price?.value;
    await Container.get(LinxImpulseService).postLinx('cart', {
      items: items.map(({ sku, skuString, qty }) => ({ pid: sku, sku: skuString, price, quantity: qty })),
    });
  }

  private async preAuth(): Promise<void> {
    const { screenName } = this.props;
    const addCartQty = screenName === PRODUCT_PAGE;
    const cartToken = this.session.getTokenData()?.cartToken;
    const token = this.session.getToken();
    await this.programme.preAuth(
      this.programmeCallbacks,
      screenName,
    )({
      ...this.orderedUnits(),
      addCartQty,
      cartToken,
      token,
    });
  }

  private async activatePbm(): Promise<void> {
    const { product, screenName } = this.props;
    if (!this.programme.isBuyPbmFromProductListEnable()) return this.openProduct();
    if (!this.programme.isValidPbmRules(this.cart.state.pbmData, product, screenName)) {
      this.finish();
      this.setState({ isModalVisible: true });
      return;
    }
    const cpf = this.session.getUserCPF();
    await this.programme.activatePbm(this.programmeCallbacks, screenName)({ ...this.orderedUnits(), cpf });
  }

  private async deactivatePbm(): Promise<void> {
    const { product, screenName } = this.props;
    await this.programme.deactivatePbm(this.programmeCallbacks, screenName)(product);
  }

  private orderedUnits() {
    const { sku, skuString, qty = 1 } = this.order?.items[0] ?? {};
    return { sku, skuString, qty };
  }

  private onMutationPbmSuccess = (answer: ProgrammeAnswer): void => {
    const { preAuth, activatePbm, deactivatePbm } = answer;
    const step = activatePbm ?? deactivatePbm ?? preAuth;
    if (step?.status !== PbmStatusType.sucesso) {
      this.finish();
      if (preAuth) this.tellRefused(preAuth);
      else this.props.redirectToPdp?.();
      return;
    }
    const [first, ...others] = this.order?.items ?? [];
    if (this.order && first && step !== deactivatePbm) {
      this.order = { ...this.order, items: [{ ...first, isPbmApplied: true }, ...others] };
    }
    if (step === preAuth) this.props.handleUpdateProduct?.(preAuth);
    void (this.order?.isUpdate ? this.updateCart() : this.addToCart());
  };

  /** The programme's discount holds no more: the owner has to show another price. */
  private tellRefused(preAuth: NonNullable<ProgrammeAnswer['preAuth']>): void {
    const message = preAuth.message || Localized.strings.errors.genericErrorMessage;
    FlashMessageService.show({ type: FlashMessageType.Error, message });
    this.props.handleUpdateProduct?.(preAuth);
  }

  private onMutationPbmError = ({ message, graphQLErrors }: RequestFailure): void => {
    this.finish();
    const { redirectToPdp } = this.props;
    const isRefusedQuantity =
      graphQLErrors[0]?.extensions?.exception?.internal_code === 'QTY_REQUESTED_UNAUTHORIZED';
    if (redirectToPdp && !isRefusedQuantity) redirectToPdp();
    else FlashMessageService.show({ type: FlashMessageType.Error, message });
  };

  private readonly programmeCallbacks = {
    isLoading: this.toggleLoading,
    onSuccess: this.onMutationPbmSuccess,
    onError: this.onMutationPbmError,
  };
}
