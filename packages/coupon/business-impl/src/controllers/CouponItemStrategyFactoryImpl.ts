import type { CouponItemStrategyFactory, CouponNavigationController } from '../../contracts';

export class CouponItemStrategyFactoryImpl implements CouponItemStrategyFactory {
  constructor(private readonly navigation: CouponNavigationController) {}

  handleCouponNavigation(sku?: string | null): { navigateTo: string } {
    if (!sku || sku === '0') {
      this.navigation.reducer('NewHomePage');
      return { navigateTo: 'NewHomePage' };
    }
    this.navigation.reducer('ProductDetailPage', { skuString: sku });
    return { navigateTo: 'ProductDetailPage' };
  }
}
