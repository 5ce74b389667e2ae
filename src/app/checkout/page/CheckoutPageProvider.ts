import { followBook } from '~/app/address';
import { BenviraProvider } from '~/app/benefits';
import { AccessAvailabilityProvider, isDeliveryDisabled } from '~/app/cart/shared';
import { GlobalAddressProvider, SelectedAddressType } from '~/app/core/address';
import { CartProvider, type CartQuestion } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { CustomerContainer } from '~/app/core/customerState';
import type { DeliveryType } from '~/app/core/enums';
import { formatAddress, isSameZipCode } from '~/app/core/format';
import { captureException } from '~/app/core/logging';
import { FlashMessageLayoutType, FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { PlaceProvider } from '~/app/core/region';
import { type Address, UserProvider } from '~/app/core/session';
import { singleFlight } from '~/app/core/singleFlight';
import { Localized } from '~/app/core/texts';
import type { SavedCreditCard } from '~/app/payment/shared';
import { isControlledMedicine } from '~/app/prescription';
import { SubscriptionCartProvider } from '~/app/subscriptions';
import { CheckoutProvider } from '../CheckoutProvider';
import { forgetDeliveryChoices, forgetSellersWithoutProducts, isPickedUp } from '../delivery/deliveryChoice';
import type { SeenAddresses } from '../gate/OrderCheck';

/** Who fetches the order from the store. */
export interface CheckoutForm {
  'ThirdParty.name': string;
  'ThirdParty.cpf': string;
}

/** What the cart says to the visit that begins. */
export interface CheckoutVisit {
  /** Called with every new record of the cart. */
  onChangeCoupons?: () => void;
}

interface CheckoutPageState {
  isOpening: boolean;
  /** The first of the customer's addresses where they look, while they haven't selected one. */
  found?: Address;
  /** How many of the customer's addresses lie where they look, while they haven't said that one of them is meant. */
  unconfirmedAddresses: number;
  /** What the pages of pick-up have asked already. */
  checkoutForm?: CheckoutForm;
  /** The customer has just chosen a store or a quote, and is led on. */
  hasNewDelivery: boolean;
  /** How the customer wanted their medicine when they put it into the cart, until the checkout has gone on from there. */
  initialDelivery?: DeliveryType;
  /** Chosen in place of the main one, in a list beneath which a login may begin the page anew. */
  billingAddress?: Address;
  /** Likewise. */
  creditCard?: SavedCreditCard;
}

/** One visit of the checkout. The cart, the place and what was chosen for the delivery have owners of their own. */
export class CheckoutPageProvider extends CustomerContainer<CheckoutPageState> {
  state: CheckoutPageState = {
    isOpening: true,
    found: undefined,
    unconfirmedAddresses: 0,
    checkoutForm: undefined,
    hasNewDelivery: false,
    initialDelivery: undefined,
    billingAddress: undefined,
    creditCard: undefined,
  };
  private onChangeCoupons: CheckoutVisit['onChangeCoupons'];
  private readonly cart = Container.get(CartProvider);
  private readonly place = Container.get(PlaceProvider);
  private readonly session = Container.get(UserProvider);
  private readonly selection = Container.get(GlobalAddressProvider);
  private readonly subscribed = Container.get(SubscriptionCartProvider);

  /** The customer's address at the place that counts; nothing while they have none there. */
  get deliveryAddress(): Address | undefined {
    return findDeliveryAddress(
      this.place.state.zipCode,
      this.selection.getSelectedAddress(),
      this.state.found,
      this.session.state.defaultAddress,
    );
  }

  get shownAddresses(): SeenAddresses {
    const { items, address } = this.subscribed.state;
    const { deliveryAddress } = this;
    const next = address ?? deliveryAddress ?? this.session.state.defaultAddress;
    return {
      delivery: isPickedUp(this.cart.state, isDeliveryDisabled())
        ? undefined
        : formatAddress(deliveryAddress),
      subscription: items.length > 0 ? formatAddress(next) : undefined,
    };
  }

  /** Starts a visit: nothing is chosen yet, but a coupon that was taken out of the cart stays out. */
  async open({ onChangeCoupons }: CheckoutVisit = {}): Promise<void> {
    this.resetState();
    this.onChangeCoupons = onChangeCoupons;
    forgetDeliveryChoices();
    await Promise.all([this.readAddresses(), Container.get(CheckoutProvider).refresh(), this.reloadCart()]);
    this.setState({ isOpening: false, initialDelivery: await this.readInitialDelivery() });
  }

  /** The cart is asked for without the brand's own coupon, and so is the order. */
  get enableRemoveCoupon(): boolean {
    return this.cart.isWithoutOwnCoupon;
  }

  /** Gives whether the cart is up to date. */
  reloadCart = async (question?: CartQuestion): Promise<boolean> => {
    if (!(await this.readCart(question))) return false;
    forgetSellersWithoutProducts();
    if (!(await Container.get(BenviraProvider).endOutdatedDebit())) return true;
    return this.readCart();
  };

  /** Delivers to this address from now on: the whole app moves there. For another one each delivery is chosen anew. */
  handleAddressTap = async (address: Address): Promise<void> => {
    const isOther = this.state.unconfirmedAddresses > 0 || address.id !== this.deliveryAddress?.id;
    this.setState({ found: undefined, unconfirmedAddresses: 0 });
    if (isOther) forgetDeliveryChoices();
    await this.selection.setSelectedAddress({ ...address, type: SelectedAddressType.USER_ADDRESS });
    if (!isOther) return;
    FlashMessageService.show({
      type: FlashMessageType.Success,
      message: Localized.strings.addressList.newAddressForDelivery,
      icon: 'icon.custom.storeDetail.checked',
      typeOfLayout: FlashMessageLayoutType.MODERN,
    });
  };

  /** Nothing is chosen there yet, not even the address. Gives whether the customer's addresses could be had. */
  async handleZipCode(zipCode: string): Promise<boolean> {
    const answer = await this.session.getAddresses();
    if (answer.error) return false;
    forgetDeliveryChoices();
    this.selection.setZipCode(zipCode).catch(captureException);
    this.setState({ found: undefined, unconfirmedAddresses: 0 });
    this.findAddressAtPlace(answer.data.addresses ?? []);
    return true;
  }

  /** It may have been changed in the address book, or have gone; then the main one takes its place. */
  async renewBillingAddress(): Promise<void> {
    const { billingAddress } = this.state;
    const answer = await this.session.getAddresses();
    if (answer.error || !answer.data.addresses || billingAddress !== this.state.billingAddress) return;
    this.setState({ billingAddress: answer.data.addresses.find(({ id }) => id === billingAddress?.id) });
  }

  /** Shows the customer's addresses as they are by now. Gives what stood there until then, or nothing after a failure. */
  readonly readAddresses = singleFlight(() => this.followAddresses());

  /** They may tell of another place; the cart then follows by itself. */
  private async followAddresses(): Promise<SeenAddresses | undefined> {
    const selected = this.selection.getSelectedAddress();
    const subscribed = this.subscribed.getAddress();
    const answer = await this.session.getAddresses();
    // It may not know yet what the customer has chosen or corrected meanwhile.
    const isOther = selected !== this.selection.getSelectedAddress();
    if (isOther || subscribed !== this.subscribed.getAddress()) return this.followAddresses();
    if (answer.error || !answer.data.addresses) return undefined;
    const { shownAddresses } = this;
    followBook(answer.data.addresses);
    this.findAddressAtPlace(answer.data.addresses);
    return shownAddresses;
  }

  private async readCart(question?: CartQuestion): Promise<boolean> {
    const cart = await this.cart.queryCart(question);
    if (!cart) return false;
    this.onChangeCoupons?.();
    void Container.get(AccessAvailabilityProvider).setIsAccessAvailabilityInSuccess(cart.products);
    return true;
  }

  private async readInitialDelivery(): Promise<DeliveryType | undefined> {
    if (!this.cart.state.cart?.products.some(isControlledMedicine)) return undefined;
    return this.cart.getInitialDeliveryType();
  }

  /** A customer who looks at another place than their default address's may have one address there, or several. */
  private findAddressAtPlace(addresses: readonly Address[]): void {
    const { zipCode } = this.place.state;
    const { defaultAddress } = this.session.state;
    const isKnown = findDeliveryAddress(zipCode, this.selection.getSelectedAddress(), defaultAddress);
    const found = isKnown ? [] : addresses.filter(address => isSameZipCode(address.zipCode, zipCode));
    this.setState({ found: found[0], unconfirmedAddresses: found.length });
  }
}

/** The customer's own address at the place that counts. One that was made of a postal code alone has no id. */
export const findDeliveryAddress = (
  zipCode: string,
  ...addresses: (Partial<Address> | null | undefined)[]
): Address | undefined =>
  addresses.find(
    (address): address is Address => Boolean(address?.id) && isSameZipCode(address?.zipCode, zipCode),
  );
