import { AccessAvailabilityProvider } from '~/app/cart/shared';
import { GlobalAddressProvider } from '~/app/core/address';
import { Container } from '~/app/core/container';
import { toOnlyNumbers } from '~/app/core/format';
import type { ProductDetail } from './ProductDetail';
import { isRegionUnknown } from './region';

/** Finds out for one page whether the customer's region gets its product. */
export class RegionCheck {
  private readonly region = Container.get(AccessAvailabilityProvider);
  private readonly selection = Container.get(GlobalAddressProvider);
  private stops: (() => void)[] = [];
  private isChecked = false;
  private selectedZipCode?: string;
  private asked?: { zipcode: string; answer: Promise<void> };

  constructor(private readonly getProduct: () => ProductDetail | undefined) {}

  /** The page has come into view. */
  start(): void {
    this.stop();
    this.isChecked = false;
    this.stops = [this.region.subscribe(this.update), this.selection.subscribe(this.update)];
    this.update();
  }

  stop(): void {
    for (const stop of this.stops.splice(0)) stop();
  }

  /**
   * Asks once a visit, as soon as product and region are known; again for a newly selected delivery address, and when
   * a cart page that was in front has closed and taken all answers with it.
   */
  update = (): void => {
    const product = this.getProduct();
    if (!product || !this.region.state.isReady) return;
    const selected = this.selection.getSelectedAddress()?.zipCode;
    if (selected && selected !== this.selectedZipCode) this.moveTo(selected);
    if (this.isChecked && this.region.state.shouldClearState) return;
    this.isChecked = true;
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

  private moveTo(zipCode: string): void {
    this.selectedZipCode = zipCode;
    if (toOnlyNumbers(zipCode) === toOnlyNumbers(this.region.state.zipcode)) return;
    void this.region.setZipcode(zipCode);
    void this.ask();
  }
}
