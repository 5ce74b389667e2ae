import type { CouponItemStrategyFactory, CouponRepository, CouponRepositoryApi } from '../../contracts';

export class CouponRepositoryApiImpl implements CouponRepositoryApi {
  constructor(
    private readonly coupons: CouponRepository,
    private readonly ways: CouponItemStrategyFactory,
  ) {}

  getCoupons = () => this.coupons.getCoupons();

  activateCoupon = (cds: string) => this.coupons.activateCoupon(cds);

  findProduct(sku?: string | null): void {
    this.ways.handleCouponNavigation(sku);
  }
}
