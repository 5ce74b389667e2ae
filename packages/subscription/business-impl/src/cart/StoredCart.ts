import type { CacheStore } from '@zq-bc/ports';
import type { SubscriptionCartStorage, SubscriptionItem } from '../../flowContracts';

const SUBSCRIPTION_CART_KEY = '@subscription:cart';

/** The subscription cart on the phone. */
export class StoredCart implements SubscriptionCartStorage {
  private items: readonly SubscriptionItem[] = [];
  readonly restored: Promise<void>;

  constructor(private readonly cache: CacheStore) {
    this.restored = this.initialize();
  }

  getItems(): readonly SubscriptionItem[] {
    return this.items;
  }

  save(item: SubscriptionItem): Promise<void> {
    return this.change(items => {
      const isHeld = items.some(({ sku }) => sku === item.sku);
      return isHeld ? items.map(held => (held.sku === item.sku ? item : held)) : [...items, item];
    });
  }

  remove(sku: string): Promise<void> {
    return this.change(items => items.filter(item => item.sku !== sku));
  }

  clear(): Promise<void> {
    return this.change(() => []);
  }

  private async initialize(): Promise<void> {
    // biome-ignore lint/plugin: what the phone can't read is lost
    const stored = await this.cache.get<SubscriptionItem[]>(SUBSCRIPTION_CART_KEY).catch(() => undefined);
    if (stored) this.items = stored;
  }

  /** Waits for the stored items, which an early change would overwrite. */
  private async change(make: (items: readonly SubscriptionItem[]) => SubscriptionItem[]): Promise<void> {
    await this.restored;
    this.items = make(this.items);
    await this.cache.set(SUBSCRIPTION_CART_KEY, this.items);
  }
}
