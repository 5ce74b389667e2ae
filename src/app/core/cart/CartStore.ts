import { GlobalAddressProvider } from '~/app/core/address';
import { Container } from '~/app/core/container';
import type { DeliveryType } from '~/app/core/enums';
import { captureException, LogService } from '~/app/core/logging';
import { PlacedContainer } from '~/app/core/region';
import { LocalDataSource, type StoredKey } from '~/app/core/storage';
import { getPbmData, sumQuantities } from './cartItems';
import { type CartItem, type CartState, emptyCart } from './cartState';

const PRODUCTS = 'cartStore-simpleProductList';
const QUANTITY = 'cartStore-quantity';
const INITIAL_DELIVERY_TYPE = 'initialDeliveryType';

/** The cart as the back end last told it, with its copy on the phone and what the customer chose for the delivery. */
export abstract class CartStore extends PlacedContainer<CartState, 'zipCode'> {
  state: CartState = { ...emptyCart, zipCode: '' };
  private readonly store = Container.get(LocalDataSource);
  private localCopy?: Promise<void>;

  constructor() {
    super();
    // Quotes are for one place. A store hands the products out, wherever their customer looks or lives.
    this.followPlace('zipCode', { shippings: [] });
  }

  /** Shows the phone's copy until the back end has told more. */
  loadLocalSimpleProductList(): Promise<void> {
    this.localCopy ??= this.readLocalCopy();
    return this.localCopy;
  }

  override reset(): void {
    this.resetProviderState();
  }

  resetProviderState(): void {
    this.setState({ ...emptyCart, ...this.replaceProducts([]) });
    void this.store.remove(INITIAL_DELIVERY_TYPE);
    Container.get(LogService).updateCart([]);
  }

  setProductQuantityAboutToChange(isSomeProductQuantityAboutToChange: boolean): void {
    this.setState({ isSomeProductQuantityAboutToChange });
  }

  /** The whole app moves with the cart. */
  changeZipcode(zipCode: string): void {
    Container.get(GlobalAddressProvider).setZipCode(zipCode).catch(captureException);
  }

  /** Keeps the kind of delivery that the customer chose before the checkout. */
  setInitialDeliveryType(deliveryType: DeliveryType): void {
    this.keep(INITIAL_DELIVERY_TYPE, deliveryType);
  }

  async getInitialDeliveryType(): Promise<DeliveryType | undefined> {
    return (await this.store.get<DeliveryType>(INITIAL_DELIVERY_TYPE)) ?? undefined;
  }

  resetBenviraDebit(): void {
    this.setState({ benviraDebit: null });
  }

  /** What laboratory programme the items have their discount from. It changes nothing. */
  readonly setPbmData = getPbmData;

  /** Keeps the products on the phone, and gives what the state holds of them. */
  protected replaceProducts(simpleProductList: CartItem[]) {
    const productQuantity = sumQuantities(simpleProductList);
    this.keep(PRODUCTS, simpleProductList);
    this.keep(QUANTITY, productQuantity);
    return { simpleProductList, productQuantity, pbmData: getPbmData(simpleProductList) };
  }

  private async readLocalCopy(): Promise<void> {
    const { simpleProductList: before } = this.state;
    const [products, quantity] = await Promise.all([
      this.store.get<CartItem[]>(PRODUCTS),
      this.store.get<number>(QUANTITY),
    ]);
    if (this.state.simpleProductList !== before) return;
    const simpleProductList = products ?? [];
    const pbmData = getPbmData(simpleProductList);
    this.setState({ simpleProductList, pbmData, productQuantity: quantity ?? 0 });
    Container.get(LogService).updateCart(simpleProductList);
  }

  private keep(key: StoredKey, value: unknown): void {
    this.store.set(key, value).catch(captureException);
  }
}
