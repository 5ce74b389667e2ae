import type { SubscriptionCartStorage, SubscriptionItem } from '@zq-bc-subscription/business-impl/contracts';
import { Container } from '~/app/core/container';
import { UserProvider } from '~/app/core/session';
import { SubscriptionCartProvider } from '~/app/subscriptions';

/** The package's subscription cart is the host's, which the cart page shows and the order carries. */
export class HostSubscriptionCart implements SubscriptionCartStorage {
  private readonly cart = Container.get(SubscriptionCartProvider);
  /** The host restores its cart itself, and lets every change wait for that. */
  readonly restored = Promise.resolve();

  getItems(): readonly SubscriptionItem[] {
    return this.cart.state.items.map(({ cpfPbm = '', ...item }) => ({
      ...item,
      cpfPbm,
      isPbm: cpfPbm !== '',
    }));
  }

  async save({ sku, quantity, period, frequency, cpfPbm }: SubscriptionItem): Promise<void> {
    const item = { sku, quantity, period, frequency, cpfPbm: cpfPbm || undefined };
    const { error } = await this.cart.saveItem(item);
    if (error) throw new Error('The subscription cart could not be saved', { cause: error });
    // The package asks for no address; the order needs one.
    if (!this.cart.getAddress()?.zipCode) {
      this.cart.setAddress(Container.get(UserProvider).state.defaultAddress);
    }
  }

  async remove(sku: string): Promise<void> {
    await this.cart.deleteItemSubscriptionCart(sku);
    if (!this.cart.wasProductRemoved(sku)) throw new Error('The subscription cart could not be saved');
  }

  async clear(): Promise<void> {
    this.cart.resetSubscriptionCart();
  }
}
