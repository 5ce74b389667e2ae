/*
 * Remembers in the cache store that the tooltip has been seen, as one flag that the two methods
 * share through its key. No method here clears the flag.
 */
import type { CacheStore } from '@zq-bc/ports';
import type { GlobalAddressTooltipRepository } from '../../contracts';
import { failAs } from '../failAs';

const KEY = '@delivery:global-address-tooltip-displayed';

export class GlobalAddressTooltipRepositoryImpl implements GlobalAddressTooltipRepository {
  constructor(private readonly cache: CacheStore) {}

  setTooltipViewed(): Promise<void> {
    return failAs('GlobalAddressTooltipRepositoryImpl.setTooltipViewed', () => this.cache.set(KEY, true));
  }

  /**
   * Without an entry the answer is false, so a customer for whom nothing was stored counts as one
   * who has not seen it.
   */
  isTooltipViewed(): Promise<boolean> {
    return failAs('GlobalAddressTooltipRepositoryImpl.isTooltipViewed', async () => {
      return (await this.cache.get<boolean>(KEY)) ?? false;
    });
  }
}
