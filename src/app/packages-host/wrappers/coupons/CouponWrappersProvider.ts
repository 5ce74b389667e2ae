import type { DIContainerImpl } from '@zq-bc/ports';
import { Navigation } from '~/app/core/navigation';
import { AbstractModuleWrappersProvider } from '../AbstractModuleWrappersProvider';
import { decorate } from '../decorate';
import { CouponMagentoRepositoryDecorator, CouponRepositoryDecorator } from './followCoupons';

export class CouponWrappersProvider extends AbstractModuleWrappersProvider {
  provideDependencies(container: DIContainerImpl): void {
    decorate(container, 'CouponRepository', own => new CouponRepositoryDecorator(own));
    decorate(container, 'CouponMagentoRepository', own => new CouponMagentoRepositoryDecorator(own));
    decorate(container, 'CouponNavigationController', own => {
      own.navigationCallback((name, params) => Navigation.navigate({ name, params }));
      return own;
    });
  }
}
