import type { DIContainerImpl } from '@zq-bc/ports';
import type { Operations } from '../../endpoints.generated';
import { DataPrivacyRepositoryImpl } from './DataPrivacyRepositoryImpl';
import { LegalTextControllerImpl } from './LegalTextControllerImpl';
import { LgpdEditPrivacyControllerImpl } from './LgpdEditPrivacyControllerImpl';
import { LgpdPdfRepositoryImpl } from './LgpdPdfRepositoryImpl';
import { OnBoardingDataPrivacyControllerImpl } from './OnBoardingDataPrivacyControllerImpl';

export function provideConsents(mapper: DIContainerImpl, operations: Operations): void {
  const consents = () => mapper.inject('DataPrivacyRepository');
  const navigator = () => mapper.inject('Navigator');

  mapper
    .single('DataPrivacyRepository', () => {
      return new DataPrivacyRepositoryImpl(operations, mapper.inject('UserRepository'));
    })
    .single('LgpdPdfRepository', () => {
      return new LgpdPdfRepositoryImpl(mapper.inject('DocumentDatabase'), mapper.inject('EnvironmentConfig'));
    })
    .single('LgpdEditPrivacyController', () => new LgpdEditPrivacyControllerImpl(consents(), navigator()))
    .single('OnBoardingDataPrivacyController', () => {
      const edition = mapper.inject('LgpdEditPrivacyNavigation');
      return new OnBoardingDataPrivacyControllerImpl(consents(), navigator(), edition);
    })
    .single('LegalTextController', () => new LegalTextControllerImpl(navigator()))
    .single('DataPrivacySuccessController', () => ({
      finish: () => void mapper.inject('HomeController').goToHome(),
    }))
    .single('LgpdEditPrivacyNavigation', () => ({
      navigate: () => navigator().addToStack('account/lgpd/edit-privacy-screen'),
    }))
    .single('OnBoardingDataPrivacyNavigation', () => ({
      navigate: () => navigator().addToStack('account/lgpd/data-privacy-onboarding-screen'),
    }));
}
