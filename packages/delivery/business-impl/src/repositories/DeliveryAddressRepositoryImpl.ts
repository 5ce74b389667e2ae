/*
 * Keeps a single delivery address in the cache store. Both methods use the same key, so a new
 * address replaces the former one, and a failing store rejects with the name of the method that
 * was called.
 */
import type { CacheStore } from '@zq-bc/ports';
import type { DeliveryAddress, DeliveryAddressRepository } from '../../contracts';
import { failAs } from '../failAs';

const KEY = '@delivery:delivery-address';

export class DeliveryAddressRepositoryImpl implements DeliveryAddressRepository {
  constructor(private readonly cache: CacheStore) {}

  /**
   * Null removes the entry, so that a later read finds nothing and gives null again.
   */
  setDeliveryAddress(address: DeliveryAddress | null): Promise<void> {
    return failAs('DeliveryAddressRepositoryImpl.setDeliveryAddress', () =>
      address ? this.cache.set(KEY, address) : this.cache.remove(KEY),
    );
  }

  getDeliveryAddress(): Promise<DeliveryAddress | null> {
    return failAs('DeliveryAddressRepositoryImpl.getDeliveryAddress', async () => {
      return (await this.cache.get<DeliveryAddress>(KEY)) ?? null;
    });
  }
}
