import { ShippingProvider } from '~/app/cart/shared';
import { PrimeProvider } from '~/app/core/address';
import { Container } from '~/app/core/container';
import { captureException } from '~/app/core/logging';
import { type BranchStockPair, PlaceProvider, PriceProvider } from '~/app/core/region';
import { StateContainer } from '~/app/core/StateContainer';
import type { ProductDetail } from '../ProductDetail';
import { isAccessAvailabilityProduct } from '../region';
import { shippingEvents } from './shippingEvents';

/** What the cart charges for a unit when it holds so many. */
const unitPriceOf = ({ lmpm, price }: ProductDetail, qty: number): number | undefined =>
  lmpm && qty >= lmpm.qty ? lmpm.price.value : price?.value;

interface ConsultState {
  outcome: 'asking' | 'answered' | 'failed';
  /** What was asked last, with all that the answer depends on. */
  question?: string;
}

/** As the cart would have it quoted, at the price that it would charge. */
function toQuotedItem(product: ProductDetail, qty: number) {
  const { sku, skuString, nrp, seller } = product;
  return {
    sku,
    skuString,
    nrp,
    qty,
    unitPrice: unitPriceOf(product, qty),
    sellerId: seller?.id,
    accessAvailability: isAccessAvailabilityProduct(product),
  };
}

/** Asks for a single one, before its page can show it. */
export const askForShipping = (product: ProductDetail, region: BranchStockPair): void =>
  Container.get(ShippingProvider).askAhead([toQuotedItem(product, 1)], region);

/** Has the app's one shipping calculator quote the product of one page. */
export class ShippingConsult extends StateContainer<ConsultState> {
  state: ConsultState = { outcome: 'asking' };
  private readonly shipping = Container.get(ShippingProvider);

  constructor() {
    super();
    // Members pay less, here as in the cart.
    Container.get(PrimeProvider).getIsPrime().catch(captureException);
  }

  /** What there is to ask now; nothing as long as there is no postal code. */
  getQuestion(product: ProductDetail, quantity: number): string | undefined {
    const { zipCode } = Container.get(PlaceProvider).state;
    const { branchIdBranchStockIdWhenUserOpenApp: region } = Container.get(PriceProvider).state;
    const { isPrime } = Container.get(PrimeProvider).state;
    return zipCode ? JSON.stringify([zipCode, region, isPrime, toQuotedItem(product, quantity)]) : undefined;
  }

  /** Whether the calculator is about this page's product. Another page may have used it since. */
  isOwn(product: ProductDetail, quantity: number): boolean {
    return this.shipping.isAbout([toQuotedItem(product, quantity)]);
  }

  /** Asks, unless the answer is there. */
  async update(product: ProductDetail, quantity: number): Promise<void> {
    const question = this.getQuestion(product, quantity);
    if (!question || (question === this.state.question && this.isOwn(product, quantity))) return;
    this.setState({ outcome: 'asking', question });
    this.shipping.setState({ products: [toQuotedItem(product, quantity)] });
    const answers = await Promise.all([
      this.shipping.getAddressByZipCode(),
      this.shipping.getShippingList(),
      this.shipping.getStoresByLocation(),
    ]);
    if (question !== this.state.question || !this.isOwn(product, quantity)) return;
    const isAnswered = !answers.includes(false) && this.shipping.state.address !== null;
    this.setState({ outcome: isAnswered ? 'answered' : 'failed' });
    if (isAnswered) shippingEvents.listed(this.shipping.state);
  }

  /** Asks once more for what failed. */
  retry(product: ProductDetail, quantity: number): Promise<void> {
    this.setState({ question: undefined });
    return this.update(product, quantity);
  }
}
