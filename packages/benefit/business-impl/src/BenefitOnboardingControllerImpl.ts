import { captureException } from '@zq-bc/ports';
import type {
  BenefitCacheStoreController,
  BenefitFeatureFlagController,
  BenefitOnboardingController,
  BenefitUserInfos,
} from '../contracts';

export class BenefitOnboardingControllerImpl implements BenefitOnboardingController {
  constructor(
    private readonly flags: BenefitFeatureFlagController,
    private readonly marks: BenefitCacheStoreController,
  ) {
    marks.setSkippedOnboarding(false).catch(captureException);
  }

  async redirectToOnboarding(activeCard: BenefitUserInfos['activeCard']): Promise<boolean> {
    if (activeCard || !this.flags.enableScreenOnboardingBenefit()) return false;
    return !(await this.marks.getOnboardingCompleted()) && !(await this.marks.getSkippedOnboarding());
  }
}
