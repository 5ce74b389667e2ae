import { AccessAvailabilityProvider, ShippingProvider } from '~/app/cart/shared';
import { GlobalAddressProvider } from '~/app/core/address';
import { Container } from '~/app/core/container';
import { toOnlyNumbers } from '~/app/core/format';
import { StateContainer } from '~/app/core/StateContainer';
import type { ProductDetail } from '../ProductDetail';
import { isAccessAvailabilityProduct } from '../region';
import { shippingEvents } from './shippingEvents';

interface ConsultState {
  /** "unasked" as long as there is no postal code. */
  outcome: 'unasked' | 'asking' | 'answered' | 'failed';
}

/** Has the app's one shipping calculator quote the product of one page. */
export class ShippingConsult extends StateContainer<ConsultState> {
  private readonly shipping = Container.get(ShippingProvider);
  private readonly region = Container.get(AccessAvailabilityProvider);
  private readonly selection = Container.get(GlobalAddressProvider);
  /** Postal code and quantity that the quotes are for. */
  private question = '';
  private selectedZipCode?: string;

  state: ConsultState = { outcome: this.getKnownZipCode() ? 'asking' : 'unasked' };

  constructor(
    private readonly product: ProductDetail,
    private readonly onNewZipCode: () => void,
  ) {
    super();
  }

  /** Another page of a product has used the calculator since. */
  isOwn = (): boolean => this.shipping.state.products[0]?.skuString === this.product.skuString;

  /** Asks again where the quotes on show are for another quantity, postal code or product. */
  async update(quantity: number): Promise<void> {
    const zipCode = this.chooseZipCode();
    const question = `${toOnlyNumbers(zipCode)} ${quantity}`;
    if (!zipCode || (question === this.question && this.isOwn())) return;
    this.question = question;
    this.setState({ outcome: 'asking' });
    const { sku, skuString, nrp, price, seller } = this.product;
    const product = {
      sku,
      skuString,
      nrp,
      qty: quantity,
      unitPrice: price?.value,
      sellerId: seller?.id,
      accessAvailability: isAccessAvailabilityProduct(this.product),
    };
    this.shipping.setState({ zipCode, canSubmit: false, products: [product] });
    await this.shipping.getAddressByZipCode();
    if (question !== this.question || !this.isOwn()) return;
    await this.shareZipCode();
    const answers = await Promise.all([this.shipping.getShippingList(), this.shipping.getStoresByLocation()]);
    if (question !== this.question) return;
    const isAnswered = answers.every(Boolean) && this.shipping.state.address !== null;
    this.setState({ outcome: isAnswered ? 'answered' : 'failed' });
    if (isAnswered) shippingEvents.listed(this.shipping.state);
  }

  retry(quantity: number): Promise<void> {
    this.question = '';
    return this.update(quantity);
  }

  /** The selected delivery address decides; without one, the last postal code that the customer gave. */
  private getKnownZipCode(): string {
    const selected = this.selection.getSelectedAddress()?.zipCode;
    return selected || this.shipping.state.zipCode || this.region.state.zipcode;
  }

  /** A code that was typed on this page holds until another address is selected. */
  private chooseZipCode(): string {
    const selected = this.selection.getSelectedAddress()?.zipCode;
    const isSameSelection = this.question !== '' && selected === this.selectedZipCode;
    this.selectedZipCode = selected;
    const { canSubmit, zipCode } = this.shipping.state;
    return zipCode && (canSubmit || isSameSelection) ? zipCode : this.getKnownZipCode();
  }

  /** What the region can get is asked for the same place. */
  private async shareZipCode(): Promise<void> {
    const { zipCode } = this.shipping.state;
    if (toOnlyNumbers(zipCode) === toOnlyNumbers(this.region.state.zipcode)) return;
    await this.region.setZipcode(zipCode);
    this.onNewZipCode();
  }
}
