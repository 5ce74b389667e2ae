import { AbstractDIProvider, Operations } from '@zq-bc/ports';
import { documents } from '../endpoints.generated';
import { AnalyticsBenefitControllerImpl } from './AnalyticsBenefitControllerImpl';
import { BenefitCacheStoreControllerImpl } from './BenefitCacheStoreControllerImpl';
import { BenefitControllerImpl } from './BenefitControllerImpl';
import { BenefitDetailControllerImpl } from './BenefitDetailControllerImpl';
import { BenefitFaqControllerImpl } from './BenefitFaqControllerImpl';
import { BenefitNavigationImpl } from './BenefitNavigationImpl';
import { BenefitOnboardingControllerImpl } from './BenefitOnboardingControllerImpl';
import { BenefitRepositoryImpl } from './BenefitRepositoryImpl';
import { faqList } from './faqList';

/** Registers the benefit cards. */
export class Provider extends AbstractDIProvider {
  provide(): void {
    const { mapper } = this;
    const operations = new Operations(mapper, documents);
    const isOn = (key: string) => mapper.inject('FeatureFlag').get(key).asBoolean;
    mapper
      .single('BenefitsRepository', () => new BenefitRepositoryImpl(operations))
      .single('BenefitFaqRepository', () => ({ getFaqList: () => faqList }))
      .single('BenefitController', () => {
        return new BenefitControllerImpl(
          mapper.inject('BenefitsRepository'),
          mapper.inject('BenefitOnboardingController'),
        );
      })
      .single('BenefitOnboardingController', () => {
        const flags = mapper.inject('BenefitFeatureFlagController');
        return new BenefitOnboardingControllerImpl(flags, mapper.inject('BenefitCacheStoreController'));
      })
      .single('BenefitCacheStoreController', () => {
        return new BenefitCacheStoreControllerImpl(mapper.inject('CacheStore'));
      })
      .single('BenefitDetailController', () => {
        return new BenefitDetailControllerImpl(
          mapper.inject('BenefitsRepository'),
          mapper.inject('BenefitController'),
        );
      })
      .single('BenefitFaqController', () => {
        return new BenefitFaqControllerImpl(mapper.inject('BenefitFaqRepository'));
      })
      .single('BenefitFeatureFlagController', () => ({
        enableScreenDisableBenefit: () => isOn('enable_screen_disable_benefit'),
        enableScreenOnboardingBenefit: () => isOn('enable_screen_onboarding_benefit'),
      }))
      .single('BenefitNavigation', () => new BenefitNavigationImpl(mapper))
      .single('AnalyticsBenefitController', () => {
        return new AnalyticsBenefitControllerImpl(mapper.inject('Analytics'));
      });
  }
}
