/*
 * Decides whether products and carts may be delivered by access, and asks the back end which
 * products are available at the kept address. The feature flag gates both eligibility checks but
 * not the availability query, so callers check eligibility first if the flag is to count.
 */
import type { CartController, EnvironmentConfig } from '@zq-bc/ports';
import {
  type AccessAvailabilityController,
  type AccessAvailabilityRepository,
  type DeliveryAddressController,
  type DeliveryFeatureFlagController,
  type EligibleProduct,
  hasAccessAvailabilityProduct,
  hasThermolabileProduct,
  isControlledMedicine,
  isRegionalCart,
  type ProductAvailability,
  type ProductInput,
} from '../../contracts';
import { failAs } from '../failAs';

export class AccessAvailabilityControllerImpl implements AccessAvailabilityController {
  constructor(
    private readonly cart: CartController,
    private readonly flags: DeliveryFeatureFlagController,
    private readonly address: DeliveryAddressController,
    private readonly repository: AccessAvailabilityRepository,
    private readonly environment: EnvironmentConfig,
  ) {}

  /** Only what the brand itself sells and has run out of. */
  async isProductEligible(product?: EligibleProduct | null): Promise<boolean> {
    // Without `availability` nothing is known and the answer is no, but an empty one passes and
    // counts as sold out, as its `hasStock` is undefined.
    if (!product?.availability) return false;
    const { availability, seller } = product;
    // With the flag off the other conditions aren't evaluated. The seller's id has to be in
    // capitals, as only the flag name is converted.
    return (
      (await this.flags.isAccessAvailabilityEnabled()) &&
      seller?.id === this.environment.getFlagName().toUpperCase() &&
      !isControlledMedicine(product) &&
      !availability.hasStock
    );
  }

  /**
   * These hold the rule functions themselves, so they work without `this`.
   */
  readonly hasThermolabileProduct = hasThermolabileProduct;
  readonly hasAccessAvailabilityProduct = hasAccessAvailabilityProduct;

  async isCartEligible(): Promise<boolean> {
    // A missing cart counts as empty, and an empty cart is never regional.
    const products = (await this.cart.getCart())?.products ?? [];
    return (await this.flags.isAccessAvailabilityEnabled()) && isRegionalCart(products);
  }

  /**
   * False means that no address is kept and nothing was asked; an empty list would be an answer.
   */
  async checkProductsAvailability(products: ProductInput[]): Promise<ProductAvailability[] | false> {
    const address = await this.address.getDeliveryAddress();
    if (!address) return false;
    return failAs('AccessAvailabilityControllerImpl.checkProductsAvailability', () =>
      this.repository.getProductsAvailability(products, address.zipCode),
    );
  }
}
