import { AbstractDIProvider, Operations, type RegistrationName } from '@zq-bc/ports';
import { documents } from '../endpoints.generated';
import { CouponApiAnalyticsControllerImpl } from './analytics/CouponApiAnalyticsControllerImpl';
import { CouponHomeAnalyticsControllerImpl } from './analytics/CouponHomeAnalyticsControllerImpl';
import { CouponMapperImpl } from './CouponMapperImpl';
import { ConstantsFactoryImpl } from './constants/ConstantsFactoryImpl';
import { CouponCheckoutControllerImpl } from './controllers/CouponCheckoutControllerImpl';
import { CouponControllerImpl } from './controllers/CouponControllerImpl';
import { CouponHomeControllerImpl } from './controllers/CouponHomeControllerImpl';
import { CouponItemControllerImpl } from './controllers/CouponItemControllerImpl';
import { CouponItemStrategyFactoryImpl } from './controllers/CouponItemStrategyFactoryImpl';
import { CouponNavigationControllerImpl } from './controllers/CouponNavigationControllerImpl';
import { HomeCouponsStateBuilder } from './HomeCouponsStateBuilder';
import { CouponMagentoRepositoryImpl } from './repositories/CouponMagentoRepositoryImpl';
import { CouponRepositoryApiImpl } from './repositories/CouponRepositoryApiImpl';
import { CouponRepositoryImpl } from './repositories/CouponRepositoryImpl';

/** Registers the coupons. */
export class Provider extends AbstractDIProvider {
  private readonly ask = <Name extends RegistrationName>(name: Name) => this.mapper.inject(name);

  provide(): void {
    this.provideControllers();
    this.provideInteractors();
  }

  private provideControllers(): void {
    const { ask } = this;
    const builder = new HomeCouponsStateBuilder();
    this.mapper
      .single('CouponNavigationController', () => new CouponNavigationControllerImpl())
      .single('CouponController', () => new CouponControllerImpl(ask('Navigator')))
      .single('CouponHomeController', () => {
        const services = [ask('CouponRepository'), ask('CouponMapper'), ask('ConstantsFactory')] as const;
        return new CouponHomeControllerImpl(...services, builder);
      })
      .single('CouponItemController', () => {
        return new CouponItemControllerImpl(
          ask('CouponRepository'),
          ask('CouponMapper'),
          ask('CouponItemStrategyFactory'),
          ask('ConstantsFactory'),
          builder,
        );
      })
      .single('CouponCheckoutController', () => {
        return new CouponCheckoutControllerImpl(
          ask('Navigator'),
          ask('CouponRepository'),
          ask('CouponMagentoRepository'),
          ask('CouponMapper'),
          ask('ConstantsFactory'),
        );
      })
      .single('CouponHomeAnalyticsController', () => {
        return new CouponHomeAnalyticsControllerImpl(ask('Analytics'), ask('Logger'));
      })
      .single('CouponApiAnalyticsController', () => {
        return new CouponApiAnalyticsControllerImpl(ask('Analytics'), ask('Logger'), ask('CouponMapper'));
      });
  }

  private provideInteractors(): void {
    const { ask } = this;
    const operations = new Operations(this.mapper, documents);
    this.mapper
      .single('ConstantsFactory', () => new ConstantsFactoryImpl(ask('EnvironmentConfig')))
      .single('CouponMapper', () => new CouponMapperImpl(ask('ConstantsFactory')))
      .single('CouponItemStrategyFactory', () => {
        return new CouponItemStrategyFactoryImpl(ask('CouponNavigationController'));
      })
      .single('CouponRepository', () => {
        const services = [ask('UserRepository'), ask('EnvironmentConfig'), ask('ConstantsFactory')] as const;
        return new CouponRepositoryImpl(operations, ...services);
      })
      .single('CouponMagentoRepository', () => {
        return new CouponMagentoRepositoryImpl(
          operations,
          ask('UserRepository'),
          ask('AddressRepository'),
          ask('CarrinhoRepository'),
          ask('EnvironmentConfig'),
        );
      })
      .single('CouponRepositoryApi', () => {
        return new CouponRepositoryApiImpl(ask('CouponRepository'), ask('CouponItemStrategyFactory'));
      });
  }
}
