import { AbstractDIProvider } from '@zq-bc/ports';
import { AnalyticsAccountControllerImpl } from './analytics/AnalyticsAccountControllerImpl';
import { AuthenticationB2CStrategyImpl } from './authentication/AuthenticationB2CStrategyImpl';
import { AuthenticationRepositoryImpl } from './authentication/AuthenticationRepositoryImpl';
import { AuthenticationZQStrategyImpl } from './authentication/AuthenticationZQStrategyImpl';
import { CallbackNavigationLoginStrategyImpl } from './authentication/CallbackNavigationLoginStrategyImpl';
import { fileSessionEndpoints } from './endpoints/sessionEndpoints';
import { fileUserEndpoints } from './endpoints/userEndpoints';
import { RefreshTokenErrorInterceptor } from './interceptors/RefreshTokenErrorInterceptor';
import { RefreshTokenInterceptor } from './interceptors/RefreshTokenInterceptor';
import { TokenInjectInterceptor } from './interceptors/TokenInjectInterceptor';
import { LoginB2CComponentControllerImpl } from './login/LoginB2CComponentControllerImpl';
import { LoginB2CStrategyImpl } from './login/LoginB2CStrategyImpl';
import { LoginNavigationImpl } from './login/LoginNavigationImpl';
import { LoginZQComponentControllerImpl } from './login/LoginZQComponentControllerImpl';
import { PreLoginControllerImpl } from './login/PreLoginControllerImpl';
import { RecaptchaControllerImpl } from './login/RecaptchaControllerImpl';
import { AccountEditControllerImpl } from './user/AccountEditControllerImpl';
import { DayJsAdapterControllerImpl } from './user/DayJsAdapterControllerImpl';
import { StringsRepositoryImpl } from './user/StringsRepositoryImpl';
import { UserRepositoryImpl } from './user/UserRepositoryImpl';

export class Provider extends AbstractDIProvider {
  provide(): void {
    const endpoints = this.mapper.inject('EndpointConfigMapper');
    fileSessionEndpoints(endpoints);
    fileUserEndpoints(endpoints);
    this.provideRepositories();
    this.provideInterceptors();
    this.provideControllers();
  }

  private provideRepositories(): void {
    const { mapper } = this;
    mapper
      .single('AuthenticationRepository', () => {
        const [cache, networking] = [mapper.inject('CacheStore'), mapper.inject('Networking')];
        return new AuthenticationRepositoryImpl(cache, networking, mapper.inject('EndpointConfig'));
      })
      .single('CallbackNavigationLoginStrategy', () => new CallbackNavigationLoginStrategyImpl())
      .single('AuthenticationB2CStrategy', () => new AuthenticationB2CStrategyImpl(...this.forLogin()))
      .single('AuthenticationZQStrategy', () => new AuthenticationZQStrategyImpl(...this.forLogin()))
      .single('UserRepository', () => {
        const authentication = mapper.inject('AuthenticationRepository');
        return new UserRepositoryImpl(
          mapper.inject('Networking'),
          mapper.inject('EndpointConfig'),
          authentication,
        );
      })
      .single('StringsRepository', () => new StringsRepositoryImpl())
      .single('LoginB2CStrategy', () => new LoginB2CStrategyImpl(mapper.inject('Navigator')));
  }

  private forLogin() {
    return [
      this.mapper.inject('CallbackNavigationLoginStrategy'),
      this.mapper.inject('AuthenticationRepository'),
      this.mapper.inject('EndpointConfig'),
      this.mapper.inject('Networking'),
    ] as const;
  }

  /** From here on every package's requests pass through these. */
  private provideInterceptors(): void {
    const { mapper } = this;
    const authentication = mapper.inject('AuthenticationRepository');
    const interceptors = mapper
      .inject('InterceptorWriter')
      .add(new TokenInjectInterceptor(authentication))
      .add(new RefreshTokenInterceptor(authentication, mapper.inject('UserRepository')));
    const errorInterceptors = mapper
      .inject('ErrorInterceptorWriter')
      .add(new RefreshTokenErrorInterceptor(authentication, mapper.inject('StringsRepository')));
    mapper.inject('Networking').resetLink(interceptors, errorInterceptors);
  }

  private provideControllers(): void {
    const { mapper } = this;
    mapper
      .single('AnalyticsAccountController', () => {
        return new AnalyticsAccountControllerImpl(mapper.inject('Analytics'));
      })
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
      .single('AccountEditController', () => {
        const dates = mapper.inject('DayJsAdapterController');
        return new AccountEditControllerImpl(mapper.inject('UserRepository'), dates);
      })
      .single('DayJsAdapterController', () => DayJsAdapterControllerImpl.now())
      .single('RecaptchaController', () => new RecaptchaControllerImpl(mapper.inject('EnvironmentConfig')));
  }
}
