import { knownAfter } from '@zq-bc/ports';
import {
  correctProducts,
  type Flags,
  type IEditProductController,
  type IEditProductsProvider,
  type ISubscriptionDetailsProvider,
  type ISubscriptionRepository,
  type ProductSearch,
  type ProductSearchInput,
  type RichSearchInput,
  type SubscriptionDetails,
  type SubscriptionProduct,
} from '../../contracts';
import { type SubscriptionFeatureFlagController, SubscriptionFlagKeys } from '../flags';
import { toResult } from './toResult';

export class EditProductController implements IEditProductController {
  /** What may hold of a subscription: its products as it was opened, and those that were sent without an answer. */
  private readonly known = new WeakMap<SubscriptionDetails, readonly (readonly SubscriptionProduct[])[]>();

  constructor(
    private readonly repository: ISubscriptionRepository,
    private readonly featureFlags: Pick<SubscriptionFeatureFlagController, 'getFlags'>,
    private readonly editing: IEditProductsProvider,
    private readonly details: ISubscriptionDetailsProvider,
  ) {}

  async onPageInit() {
    const { VALUE_TOTAL_SUBSCRIPTION, SEARCH_EDIT_PRODUCT } = SubscriptionFlagKeys;
    const flags = await this.featureFlags
      .getFlags([VALUE_TOTAL_SUBSCRIPTION, SEARCH_EDIT_PRODUCT])
      .catch(cause => {
        throw new Error('ERROR', { cause });
      });
    this.editing.setFlags(flags);
    return this.getProducts().length ? 'SUCCESS' : 'ERROR';
  }

  getProducts(): readonly SubscriptionProduct[] {
    return this.editing.getProducts();
  }

  getFlags(): Flags {
    return this.editing.getFlags();
  }

  addProduct(product: SubscriptionProduct) {
    const held = this.findProduct(product.id);
    if (held) return this.changeProductQuantity(held.id, held.quantity + 1);
    this.editing.setProducts([...this.getProducts(), { ...product, quantity: 1 }]);
    return 'SUCCESS';
  }

  removeProduct(productId: number) {
    if (!this.findProduct(productId)) return 'ERROR_UPDATE';
    this.editing.setProducts(this.getProducts().filter(({ id }) => id !== productId));
    return 'SUCCESS';
  }

  changeProductQuantity(productId: number, quantity: number) {
    if (!this.findProduct(productId)) return 'ERROR_UPDATE';
    const change = (product: SubscriptionProduct) =>
      product.id === productId ? { ...product, quantity } : product;
    this.editing.setProducts(this.getProducts().map(change));
    return 'SUCCESS';
  }

  isProductsChanged(): boolean {
    const subscription = this.details.getSubscription();
    const wanted = JSON.stringify(this.getProducts());
    return !subscription || this.knownOf(subscription).some(products => JSON.stringify(products) !== wanted);
  }

  async updateProducts() {
    const subscription = this.details.getSubscription();
    const products = this.getProducts();
    if (!subscription || products.length === 0) throw new Error('ERROR');
    return toResult(this.correctProducts(subscription, products));
  }

  searchProducts(input: ProductSearchInput): Promise<ProductSearch | null> {
    return this.repository.searchProducts(input);
  }

  richSearch(input: RichSearchInput): Promise<{ autoCompleteSuggestions: string[] }> {
    return this.repository.richSearch(input);
  }

  private async correctProducts(subscription: SubscriptionDetails, wanted: readonly SubscriptionProduct[]) {
    const { id } = subscription;
    const known = this.knownOf(subscription);
    const { products: now } = await this.repository.getSubscriptionById(id);
    const products = correctProducts(now, wanted, known);
    if (products.length === 0) return false;
    return this.repository.updateProducts(id, products).catch(failure => {
      this.known.set(subscription, knownAfter(known, wanted, failure));
      throw failure;
    });
  }

  private knownOf(subscription: SubscriptionDetails) {
    return this.known.get(subscription) ?? [subscription.products];
  }

  private findProduct(productId: number): SubscriptionProduct | undefined {
    return this.getProducts().find(({ id }) => id === productId);
  }
}
