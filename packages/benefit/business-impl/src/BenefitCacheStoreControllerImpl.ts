import type { CacheStore } from '@zq-bc/ports';
import type { BenefitCacheStoreController } from '../contracts';

const COMPLETED = '@benefit:onboarding-completed';
const SKIPPED = '@benefit:onboarding-skipped';

export class BenefitCacheStoreControllerImpl implements BenefitCacheStoreController {
  constructor(private readonly cache: CacheStore) {}

  async getOnboardingCompleted(): Promise<boolean> {
    return (await this.cache.get(COMPLETED)) === 'true';
  }

  setOnboardingCompleted(): Promise<void> {
    return this.cache.set(COMPLETED, 'true');
  }

  async getSkippedOnboarding(): Promise<boolean> {
    return (await this.cache.get(SKIPPED)) === 'true';
  }

  setSkippedOnboarding(isSkipped: boolean): Promise<void> {
    return this.cache.set(SKIPPED, String(isSkipped));
  }
}
