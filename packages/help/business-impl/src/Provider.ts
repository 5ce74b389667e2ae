import { AbstractDIProvider } from '@zq-bc/ports';
import { AccessibilityTestIDControllerImpl } from './controllers/AccessibilityTestIDControllerImpl';
import { ContactControllerImpl } from './controllers/ContactControllerImpl';
import { ExchangeAndReturnConditionsControllerImpl } from './controllers/ExchangeAndReturnConditionsControllerImpl';
import { HelpControllerImpl } from './controllers/HelpControllerImpl';
import { PrivacyPolicyControllerImpl } from './controllers/PrivacyPolicyControllerImpl';
import { ContactScreenNavigationImpl } from './navigations/ContactScreenNavigationImpl';
import { ExchangeReturnConditionsNavigationImpl } from './navigations/ExchangeReturnConditionsNavigationImpl';
import { HelpScreenNavigationImpl } from './navigations/HelpScreenNavigationImpl';
import { ContactRepositoryImpl } from './repositories/ContactRepositoryImpl';
import { ExchangeAndReturnConditionsRepositoryImpl } from './repositories/ExchangeAndReturnConditionsRepositoryImpl';
import { HelpRepositoryImpl } from './repositories/HelpRepositoryImpl';

export class Provider extends AbstractDIProvider {
  provide(): void {
    this.provideControllers();
    this.provideInteractors();
  }

  private provideControllers(): void {
    const { mapper } = this;
    mapper
      .single('HelpController', () => {
        const repository = mapper.inject('HelpRepository');
        return new HelpControllerImpl(repository, mapper.inject('Navigator'), mapper.inject('Analytics'));
      })
      .single('ExchangeAndReturnConditionsController', () => {
        const repository = mapper.inject('ExchangeAndReturnConditionsRepository');
        return new ExchangeAndReturnConditionsControllerImpl(
          repository,
          mapper.inject('Navigator'),
          mapper.inject('Analytics'),
        );
      })
      .single('ContactHelpController', () => new ContactControllerImpl(mapper.inject('ContactRepository')))
      .single('AccessibilityTestIDController', () => new AccessibilityTestIDControllerImpl())
      .single('HelpScreenNavigation', () => new HelpScreenNavigationImpl(mapper.inject('Navigator')))
      .single('ContactScreenNavigation', () => new ContactScreenNavigationImpl(mapper.inject('Navigator')))
      .single('ExchangeReturnConditionsScreenNavigation', () => {
        return new ExchangeReturnConditionsNavigationImpl(mapper.inject('Navigator'));
      });
  }

  private provideInteractors(): void {
    const { mapper } = this;
    mapper
      .single('HelpRepository', () => new HelpRepositoryImpl(mapper.inject('EnvironmentConfig')))
      .single('ContactRepository', () => new ContactRepositoryImpl(mapper.inject('EnvironmentConfig')))
      .single(
        'PrivacyPolicyController',
        () => new PrivacyPolicyControllerImpl(mapper.inject('EnvironmentConfig')),
      )
      .single('ExchangeAndReturnConditionsRepository', () => {
        return new ExchangeAndReturnConditionsRepositoryImpl(mapper.inject('FeatureFlag'));
      });
  }
}
