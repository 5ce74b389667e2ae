import { LatestOnly } from '@zq-bc/ports';
import {
  hasAccessAvailabilityProduct,
  hasThermolabileProduct,
  isRegionalCart,
  isThermolabile,
} from '@zq-bc-delivery/business-impl/contracts';
import { catalogueParts } from '~/app/catalogue';
import { GlobalAddressProvider, sellerIsZQ } from '~/app/core/address';
import { ANALYTICS_STRINGS } from '~/app/core/analytics';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { isSameZipCode } from '~/app/core/format';
import { type QueryData, query } from '~/app/core/graphql';
import { captureException } from '~/app/core/logging';
import type { FlashMessageParams } from '~/app/core/messages';
import { PlacedContainer } from '~/app/core/region';
import { isOn } from '~/app/core/remote-config';
import { type Address, UserProvider } from '~/app/core/session';
import { isControlledMedicine } from '~/app/prescription';
import { ShippingProvider } from '../shipping';
import {
  showProductUnavailableQuantityInCartMessage,
  showProductUnavailableQuantityMessage,
} from './refusalMessages';
import { isRegional, mapProduct, type RegionalProduct } from './regionalProducts';

type AvailabilityAnswer = QueryData<'check-products-availability'>['CheckProductsAvailability'][number];

interface AvailabilityState {
  /** The start has read the switch and the postal code; until then the feature counts as switched off. */
  isReady: boolean;
  accessAvailabilityEnabled: boolean;
  /** The postal code in force: availability is asked for there. */
  zipcode: string;
  /** That of the customer's registered address, or an empty text. */
  defaultUserZipcode: string;
  isZipcodeAllowed: boolean;
  /** What the last list check was about, and what it brought. */
  productsList: readonly RegionalProduct[];
  productsAvailabilityList: readonly AvailabilityAnswer[];
  loadingProductList: boolean;
  /** A list check has been made since the state was last cleared. */
  shouldClearState: boolean;
  isCartEligible: boolean;
  /** The customer's address with the postal code. */
  address?: Address;
  /** The cart's items show which of them the postal code can't get. */
  shouldValidateCart: boolean;
  /** The customer wants such a cart delivered, not to pick it up. */
  deliveryAtHome: boolean;
  /** The customer came back from the checkout to change the cart for the postal code. */
  submitInvalidCart: boolean;
  /** The order that is about to be placed has such products; its cart is empty afterwards. */
  isAccessAvailabilityInSuccess: boolean;
}

const noAnswers = {
  isZipcodeAllowed: false,
  productsAvailabilityList: [],
  loadingProductList: false,
  address: undefined,
};
const noCart = {
  productsList: [],
  shouldClearState: false,
  isCartEligible: false,
  shouldValidateCart: false,
  deliveryAtHome: false,
  submitInvalidCart: false,
};

const options = { fetchPolicy: 'no-cache' } as const;
const { ELIGIBLE, AVAILABLE, UNAVAILABLE, ZIPCODE_NOT_ALLOWED } =
  ANALYTICS_STRINGS.ACCESS_AVAILABILITY.DIMENSION12_VALUES;

/** Products that only some regions can get: which ones, where, and how many of them. */
export class AccessAvailabilityProvider extends PlacedContainer<AvailabilityState, 'zipcode'> {
  static readonly mapProduct = mapProduct;
  static readonly isControlled = isControlledMedicine;
  static readonly showProductUnavailableQuantityMessage = showProductUnavailableQuantityMessage;
  static readonly showProductUnavailableQuantityInCartMessage = showProductUnavailableQuantityInCartMessage;

  state: AvailabilityState = {
    isReady: false,
    accessAvailabilityEnabled: false,
    zipcode: '',
    defaultUserZipcode: '',
    isAccessAvailabilityInSuccess: false,
    ...noAnswers,
    ...noCart,
  };
  private readonly session = Container.get(UserProvider);
  private readonly lastCheck = new LatestOnly();

  readonly isThermolabile = isThermolabile;
  readonly hasThermolabileProduct = hasThermolabileProduct;
  readonly hasAccessAvailabilityProduct = hasAccessAvailabilityProduct;

  constructor() {
    super();
    this.followPlace('zipcode', noAnswers);
    this.getDefaultUserZipcode();
    this.session.subscribe(this.getDefaultUserZipcode);
    this.init()
      .catch(captureException)
      .finally(() => {
        this.setState({ isReady: true });
        catalogueParts.setState({ availability: this, loadAvailability: undefined });
      });
  }

  getZipcode = async (): Promise<string> => this.state.zipcode;

  /** The whole app moves there. */
  async setZipcode(zipcode: string): Promise<void> {
    await Container.get(GlobalAddressProvider).setZipCode(zipcode);
  }

  /** Shows the registered address's postal code, as it does by itself with every change of that. */
  getDefaultUserZipcode = (): void => {
    const defaultUserZipcode = this.session.state.defaultAddress?.zipCode ?? '';
    if (defaultUserZipcode !== this.state.defaultUserZipcode) this.setState({ defaultUserZipcode });
  };

  isProductEligible(product?: RegionalProduct | null): boolean {
    return this.state.accessAvailabilityEnabled && isRegional(product);
  }

  isProductEligibleAndHasNoZipCode(product: RegionalProduct): boolean {
    return this.isProductEligible(product) && !this.state.zipcode;
  }

  /** Whether the last list check found the product at the postal code. */
  isProductAvailable(product: RegionalProduct, needsPrice = true): boolean {
    const answer = this.state.productsAvailabilityList.find(({ sku }) => sku === product.skuString);
    return Boolean(answer?.available) && this.validatePrice(product, needsPrice);
  }

  validatePrice({ price }: RegionalProduct, needsPrice: boolean): boolean {
    return !needsPrice || Boolean(price?.value);
  }

  async isCartEligible(products: readonly RegionalProduct[]): Promise<boolean> {
    const isCartEligible = this.state.accessAvailabilityEnabled && isRegionalCart(products);
    this.setState({ isCartEligible });
    return isCartEligible;
  }

  /** Only a cart that is to be delivered is checked, once the customer has said where to. */
  async shouldValidateCart(products: readonly RegionalProduct[]): Promise<boolean> {
    const isCartEligible = await this.isCartEligible(products);
    const { deliveryAtHome, zipcode } = this.state;
    const shouldValidateCart = isCartEligible && deliveryAtHome && Boolean(zipcode);
    this.setState({ shouldValidateCart });
    return shouldValidateCart;
  }

  async setDeliveryAtHome(deliveryAtHome: boolean): Promise<void> {
    const shouldValidateCart = deliveryAtHome && this.state.shouldValidateCart;
    this.setState({ deliveryAtHome, shouldValidateCart });
  }

  async setShouldClearState(shouldClearState: boolean): Promise<void> {
    this.setState({ shouldClearState });
  }

  async setIsZipcodeAllowed(isZipcodeAllowed: boolean): Promise<void> {
    this.setState({ isZipcodeAllowed });
  }

  async setIsAccessAvailabilityInSuccess(products: readonly RegionalProduct[]): Promise<void> {
    this.setState({ isAccessAvailabilityInSuccess: await this.isCartEligible(products) });
  }

  hasUnavailableProductsOnCart(): boolean {
    const { productsAvailabilityList } = this.state;
    return Container.get(CartProvider).state.simpleProductList.some(
      item =>
        item.accessAvailability &&
        productsAvailabilityList.some(({ sku, available }) => sku === item.skuString && !available),
    );
  }

  /** Whether so many may go to the cart. A refusal tells the customer why. */
  async validateProductQuantityChange(
    product: RegionalProduct,
    quantity: number,
    messageOptions: FlashMessageParams = { offsetHeight: 0 },
    cartQuantity = 0,
    analyticsOptions: { screenName?: string } = {},
  ): Promise<boolean> {
    if (!this.isProductEligible(product)) return true;
    const asked = { ...product, accessAvailability: true };
    const isAvailable = await this.checkProductQuantityAvailability(asked, quantity + cartQuantity);
    if (!isAvailable) showProductUnavailableQuantityMessage(messageOptions, analyticsOptions);
    return isAvailable;
  }

  async checkProductQuantityAvailability(product: RegionalProduct, quantity: number): Promise<boolean> {
    const variables = { products: [mapProduct(product, quantity)], zipCode: this.state.zipcode };
    const answer = await query('check-products-availability', variables, options);
    // What nobody could confirm isn't promised.
    return !answer.error && (answer.data.CheckProductsAvailability[0]?.available ?? false);
  }

  /** Asks which of the own stores' products the postal code can get. */
  async checkProductsAvailability(products: readonly RegionalProduct[]): Promise<void> {
    const isLast = this.lastCheck.begin();
    const { zipcode: zipCode } = this.state;
    const productsList = products.filter(({ seller }) => sellerIsZQ(seller?.id));
    this.setState({ productsList, loadingProductList: true, shouldClearState: true });
    const variables = { products: productsList.map(product => mapProduct(product)), zipCode };
    const [isZipcodeAllowed, answer] = await Promise.all([
      this.checkHasZipcodeAllowed(zipCode),
      query('check-products-availability', variables, options),
    ]);
    if (!isLast() || zipCode !== this.state.zipcode) return;
    this.setState({
      isZipcodeAllowed,
      productsAvailabilityList: answer.error ? [] : answer.data.CheckProductsAvailability,
      loadingProductList: false,
    });
  }

  async checkHasZipcodeAllowed(zipcode: string): Promise<boolean> {
    const answer = await query('has-access-availability-allowed', { zipcode }, options);
    return !answer.error && answer.data.hasAccessAvailabilityAllowed;
  }

  /** Whether the postal code is that of a street or a town. */
  async validateZipCodeHasAddress(): Promise<boolean> {
    return Boolean(await Container.get(ShippingProvider).isValidAddressByZipCode(this.state.zipcode));
  }

  async getAddressByZipcode(token?: string): Promise<void> {
    const answer = await query('address', { token }, options);
    const addresses = answer.error ? [] : answer.data.addresses;
    const address = addresses.find(({ zipCode }) => isSameZipCode(zipCode, this.state.zipcode));
    this.setState({ address });
  }

  /** What events say of the product; lists of products tell only whether the feature is about it. */
  getDimension12(product: RegionalProduct, eligibleOnly = false): string {
    if (!this.isProductEligible(product)) return 'n/a';
    if (eligibleOnly || !this.state.zipcode) return ELIGIBLE;
    if (!this.state.isZipcodeAllowed) return ZIPCODE_NOT_ALLOWED;
    return this.isProductAvailable(product) ? AVAILABLE : UNAVAILABLE;
  }

  /** Forgets the cart. The place stays, for the products that the customer looks at next. */
  async clearProviderState(): Promise<void> {
    this.lastCheck.forget();
    this.setState({ ...noCart, productsAvailabilityList: [], loadingProductList: false, address: undefined });
  }

  /** Forgets the customer. */
  override async reset(): Promise<void> {
    this.lastCheck.forget();
    this.setState({ ...noCart, ...noAnswers, isAccessAvailabilityInSuccess: false });
  }

  private async init(): Promise<void> {
    const accessAvailabilityEnabled = isOn('access_availability');
    await Container.get(GlobalAddressProvider).restored;
    this.setState({ accessAvailabilityEnabled });
  }
}
