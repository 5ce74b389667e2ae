import type { DIContainerImpl } from '@zq-bc/ports';
import type { Operations } from '../../endpoints.generated';
import { AuthenticationB2CStrategyImpl } from '../authentication/AuthenticationB2CStrategyImpl';
import { AuthenticationRepositoryImpl } from '../authentication/AuthenticationRepositoryImpl';
import { AuthenticationZQStrategyImpl } from '../authentication/AuthenticationZQStrategyImpl';
import { CallbackNavigationLoginStrategyImpl } from '../authentication/CallbackNavigationLoginStrategyImpl';
import { LoginB2CComponentControllerImpl } from './LoginB2CComponentControllerImpl';
import { LoginB2CStrategyImpl } from './LoginB2CStrategyImpl';
import { LoginNavigationImpl } from './LoginNavigationImpl';
import { LoginZQComponentControllerImpl } from './LoginZQComponentControllerImpl';
import { PreLoginControllerImpl } from './PreLoginControllerImpl';
import { RecaptchaControllerImpl } from './RecaptchaControllerImpl';

export function provideLogin(mapper: DIContainerImpl, operations: Operations): void {
  mapper
    .single('AuthenticationRepository', () => {
      return new AuthenticationRepositoryImpl(mapper.inject('CacheStore'), operations);
    })
    .single('CallbackNavigationLoginStrategy', () => {
      return new CallbackNavigationLoginStrategyImpl(() => mapper.inject('MoreMenuNavigation').navigate());
    })
    .single('AuthenticationB2CStrategy', () => {
      const afterLogin = mapper.inject('CallbackNavigationLoginStrategy');
      return new AuthenticationB2CStrategyImpl(
        afterLogin,
        mapper.inject('AuthenticationRepository'),
        operations,
      );
    })
    .single('AuthenticationZQStrategy', () => {
      const afterLogin = mapper.inject('CallbackNavigationLoginStrategy');
      return new AuthenticationZQStrategyImpl(
        afterLogin,
        mapper.inject('AuthenticationRepository'),
        operations,
      );
    })
    .single('LoginB2CStrategy', () => new LoginB2CStrategyImpl(mapper.inject('Navigator')))
    .single('LoginNavigation', () => {
      const afterLogin = mapper.inject('CallbackNavigationLoginStrategy');
      return new LoginNavigationImpl(mapper.inject('Navigator'), afterLogin, mapper.inject('FeatureFlag'));
    })
    .single('LoginB2CComponentController', () => {
      const strategy = mapper.inject('AuthenticationB2CStrategy');
      return new LoginB2CComponentControllerImpl(strategy, mapper.inject('EnvironmentConfig'));
    })
    .single('LoginZQComponentController', () => {
      return new LoginZQComponentControllerImpl(
        mapper.inject('AuthenticationZQStrategy'),
        mapper.inject('Navigator'),
        mapper.inject('AnalyticsAccountController'),
        mapper.inject('FeatureFlag'),
      );
    })
    .single('PreLoginController', () => {
      return new PreLoginControllerImpl(mapper.inject('Navigator'), mapper.inject('UserRepository'));
    })
    .single('RecaptchaController', () => new RecaptchaControllerImpl(mapper.inject('EnvironmentConfig')));
}
