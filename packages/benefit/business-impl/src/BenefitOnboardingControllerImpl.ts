import type { CacheStore } from '@zq-bc/ports';
import type {
  BenefitFeatureFlagController,
  BenefitOnboardingController,
  BenefitUserInfos,
} from '../contracts';

const COMPLETED = '@benefit:onboarding-completed';

export class BenefitOnboardingControllerImpl implements BenefitOnboardingController {
  private isSkipped = false;

  constructor(
    private readonly flags: BenefitFeatureFlagController,
    private readonly cache: CacheStore,
  ) {}

  async redirectToOnboarding(activeCard: BenefitUserInfos['activeCard']): Promise<boolean> {
    if (activeCard || this.isSkipped || !this.flags.enableScreenOnboardingBenefit()) return false;
    return (await this.cache.get(COMPLETED)) !== 'true';
  }

  setSkippedOnboarding(isSkipped: boolean): void {
    this.isSkipped = isSkipped;
  }

  setOnboardingCompleted(): Promise<void> {
    return this.cache.set(COMPLETED, 'true');
  }
}
