import type { CartController, EnvironmentConfig } from '@zq-bc/ports';
import type {
  AccessAvailabilityController,
  AccessAvailabilityRepository,
  DeliveryAddressController,
  DeliveryFeatureFlagController,
  EligibleProduct,
  ProductAvailability,
  ProductInput,
} from '../../contracts';
import { failAs } from '../failAs';

const THERMOLABILE = 573;
/** Controlled, and on prescription only. */
const regulated = [3, 4];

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
    if (!product?.availability) return false;
    const { availability, seller, codTarja } = product;
    return (
      (await this.flags.isAccessAvailabilityEnabled()) &&
      seller?.id === this.environment.getFlagName().toUpperCase() &&
      !regulated.includes(Number(codTarja)) &&
      !availability.hasStock
    );
  }

  hasThermolabileProduct(products: readonly EligibleProduct[]): boolean {
    return products.some(({ cdSubCategoria }) => Number(cdSubCategoria) === THERMOLABILE);
  }

  hasAccessAvailabilityProduct(products: readonly EligibleProduct[]): boolean {
    return products.some(({ accessAvailability }) => accessAvailability === true);
  }

  async isCartEligible(): Promise<boolean> {
    const products = (await this.cart.getCart())?.products ?? [];
    return (
      (await this.flags.isAccessAvailabilityEnabled()) &&
      !this.hasThermolabileProduct(products) &&
      this.hasAccessAvailabilityProduct(products)
    );
  }

  async checkProductsAvailability(products: ProductInput[]): Promise<ProductAvailability[] | false> {
    const address = await this.address.getDeliveryAddress();
    if (!address) return false;
    return failAs('AccessAvailabilityControllerImpl.checkProductsAvailability', () =>
      this.repository.getProductsAvailability(products, address.zipCode),
    );
  }
}
