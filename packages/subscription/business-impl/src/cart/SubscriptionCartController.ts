import type { ISubscriptionRepository } from '../../contracts';
import type {
  ISubscriptionCartController,
  ISubscriptionNavigationController,
  ProductAnalytics,
  SubscriptionBenefit,
  SubscriptionCallback,
  SubscriptionCartStorage,
  SubscriptionItem,
  SubscriptionOrigin,
} from '../../flowContracts';

const notFound = (sku: string) => `Product with sku ${sku} not found`;

/** What the next order will subscribe, and the ways to get a product there. */
export class SubscriptionCartController implements ISubscriptionCartController {
  constructor(
    private readonly navigation: ISubscriptionNavigationController,
    private readonly repository: Pick<ISubscriptionRepository, 'createSubscriptionWithCart'>,
    private readonly storage: SubscriptionCartStorage,
  ) {}

  isEmpty(): boolean {
    return this.storage.getItems().length === 0;
  }

  getItem(sku: string): SubscriptionItem | undefined {
    return this.storage.getItems().find(item => item.sku === sku);
  }

  hasItem(sku: string): boolean {
    return this.getItem(sku) !== undefined;
  }

  add(item: SubscriptionItem): Promise<void> {
    return this.storage.save(item);
  }

  async deleteItem(sku: string): Promise<boolean> {
    await this.storage.restored;
    if (!this.hasItem(sku)) return false;
    await this.storage.remove(sku);
    return true;
  }

  editItem(sku: string, callback: SubscriptionCallback): void {
    const item = this.getItem(sku);
    if (item) this.navigation.navigateToCustomizeSubscription(item, 'CART', callback);
    else callback({ ok: false, message: notFound(sku) });
  }

  updateQuantity(sku: string, quantity: number): Promise<void> {
    return this.changeItem(sku, { quantity });
  }

  removePbmFromItem(sku: string): Promise<void> {
    return this.changeItem(sku, { cpfPbm: '' });
  }

  reset(): Promise<void> {
    return this.storage.clear();
  }

  async create(
    orderId: string,
    cpf: string,
    customerId: string,
    addressId: string,
    walletId: string,
  ): Promise<void> {
    await this.storage.restored;
    const items = [...this.storage.getItems()];
    const order = { orderId, cpf, customerId, addressId, walletId, items };
    await this.repository.createSubscriptionWithCart(order);
  }

  addItemFromPdp(...flow: Parameters<ISubscriptionCartController['addItemFromPdp']>): Promise<void> {
    return this.startFlow('PDP', ...flow);
  }

  addItemFromCart(...flow: Parameters<ISubscriptionCartController['addItemFromCart']>): Promise<void> {
    return this.startFlow('CART', ...flow);
  }

  /** The first product of a cart gets the introduction; one with a laboratory's discount always does. */
  private async startFlow(
    origin: SubscriptionOrigin,
    sku: string,
    benefit: SubscriptionBenefit,
    isBenefitActive: boolean,
    quantity: number,
    analytics: ProductAnalytics | undefined,
    callback: SubscriptionCallback,
    pbmExternalSignUpUrl?: string | null,
  ): Promise<void> {
    await this.storage.restored;
    if (this.hasItem(sku)) {
      callback({ ok: false, message: `Product with sku ${sku} already exist in the cart` });
      return;
    }
    const isPbm = benefit === 'pbm';
    const isBenvira = benefit === 'benvira';
    const data = { sku, quantity, isPbm, isBenvira, activeBenefit: false, analytics };
    const withBenefit = { ...data, activeBenefit: isBenefitActive, pbmExternalSignUpUrl };
    const { navigation } = this;
    if (isPbm) navigation.navigateToSubscriptionOnboardingPBM(withBenefit, origin, callback);
    else if (!this.isEmpty()) navigation.navigateToCustomizeSubscription(data, origin, callback);
    else if (isBenvira) navigation.navigateToSubscriptionOnboardingBenvira(withBenefit, origin, callback);
    else navigation.navigateToSubscriptionOnboarding(data, origin, callback);
  }

  private async changeItem(sku: string, change: Partial<SubscriptionItem>): Promise<void> {
    await this.storage.restored;
    const item = this.getItem(sku);
    if (!item) throw new Error(notFound(sku));
    await this.storage.save({ ...item, ...change });
  }
}
