import { AccessAvailabilityProvider } from '~/app/cart/shared';
import { GlobalAddressProvider } from '~/app/core/address';
import { Container } from '~/app/core/container';
import { toOnlyNumbers } from '~/app/core/format';
import { useContainer } from '~/app/core/StateContainer';
import type { ProductDetail } from './ProductDetail';

const region = () => Container.get(AccessAvailabilityProvider);

/** The customer's region gets the product, though it isn't in the regular stock. */
export const isAccessAvailabilityProduct = (product: ProductDetail): boolean =>
  region().state.accessAvailabilityEnabled && region().isProductAvailable(product);

/** Nobody knows yet whether the customer's region gets the product, and there is a postal code to ask for. */
function isRegionUnknown(product: ProductDetail): boolean {
  const { zipcode, productsAvailabilityList } = region().state;
  const isKnown = productsAvailabilityList.some(({ sku }) => sku === product.skuString);
  return region().isProductEligible(product) && zipcode !== '' && !isKnown;
}

/** Finds out for one page whether the customer's region gets its product. */
export class RegionCheck {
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
    this.stops = [region().subscribe(this.update), this.selection.subscribe(this.update)];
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
    if (!product || !region().state.isReady) return;
    const selected = this.selection.getSelectedAddress()?.zipCode;
    if (selected && selected !== this.selectedZipCode) this.moveTo(selected);
    if (this.isChecked && region().state.shouldClearState) return;
    this.isChecked = true;
    if (isRegionUnknown(product)) void this.ask();
  };

  /** Asks for the postal code that is known by now, if that makes a difference. */
  ask = (): Promise<void> => {
    const product = this.getProduct();
    if (!product || !region().isProductEligible(product)) return Promise.resolve();
    const { zipcode, productsList, loadingProductList } = region().state;
    const isUnderWay = loadingProductList && productsList.some(({ sku }) => sku === product.sku);
    if (!isUnderWay || this.asked?.zipcode !== zipcode) {
      const answer = region().checkProductsAvailability([{ ...product, accessAvailability: true }]);
      this.asked = { zipcode, answer };
    }
    return this.asked.answer;
  };

  private moveTo(zipCode: string): void {
    this.selectedZipCode = zipCode;
    if (toOnlyNumbers(zipCode) === toOnlyNumbers(region().state.zipcode)) return;
    void region().setZipcode(zipCode);
    void this.ask();
  }
}

/** Whether the customer can have the product; "needsZipCode" and "asking" mean that it depends on the region. */
export type Standing = 'available' | 'unavailable' | 'needsZipCode' | 'asking';

function getStanding(product: ProductDetail): Standing {
  const { isReady, loadingProductList } = region().state;
  if (product.availability.isSellable || isAccessAvailabilityProduct(product)) return 'available';
  if (!isReady || (loadingProductList && isRegionUnknown(product))) return 'asking';
  return region().isProductEligibleAndHasNoZipCode(product) ? 'needsZipCode' : 'unavailable';
}

export const useStanding = (product: ProductDetail): Standing =>
  useContainer(AccessAvailabilityProvider, () => getStanding(product));
