import { AccessAvailabilityProvider } from '~/app/cart/shared';
import { Container } from '~/app/core/container';
import type { ProductDetail } from './ProductDetail';
import { isRegionUnknown } from './region';

/** Finds out for one page whether the customer's region gets its product. */
export class RegionCheck {
  private readonly region = Container.get(AccessAvailabilityProvider);
  private unfollow?: () => void;
  /** The place that this visit has asked for. */
  private checked?: string;
  private asked?: { zipcode: string; answer: Promise<void> };

  constructor(private readonly getProduct: () => ProductDetail | undefined) {}

  /** The page has come into view. */
  start(): void {
    this.stop();
    this.checked = undefined;
    this.unfollow = this.region.subscribe(this.update);
    this.update();
  }

  stop(): void {
    this.unfollow?.();
  }

  /**
   * Asks once a visit, as soon as product and region are known; again for another place, and when a cart page that was
   * in front has closed and taken all answers with it.
   */
  update = (): void => {
    const product = this.getProduct();
    const { isReady, zipcode, shouldClearState } = this.region.state;
    if (!product || !isReady || (this.checked === zipcode && shouldClearState)) return;
    this.checked = zipcode;
    if (isRegionUnknown(product)) void this.ask();
  };

  /** Asks for the postal code that is known by now, if that makes a difference. */
  ask = (): Promise<void> => {
    const product = this.getProduct();
    if (!product || !this.region.isProductEligible(product)) return Promise.resolve();
    const { zipcode, productsList, loadingProductList } = this.region.state;
    const isUnderWay = loadingProductList && productsList.some(({ sku }) => sku === product.sku);
    if (!isUnderWay || this.asked?.zipcode !== zipcode) {
      const answer = this.region.checkProductsAvailability([{ ...product, accessAvailability: true }]);
      this.asked = { zipcode, answer };
    }
    return this.asked.answer;
  };
}
