import { captureException, isSessionOver, StateController } from '@zq-bc/ports';
import {
  type CouponItemController,
  type CouponItemStrategyFactory,
  type CouponMapper,
  type CouponRepository,
  ECouponVariants,
  type HomeCouponsState,
} from '../../contracts';
import type { ConstantsTable } from '../constants/constantsTable';
import { emptyHome, type HomeCouponsStateBuilder } from '../HomeCouponsStateBuilder';

export class CouponItemControllerImpl
  extends StateController<HomeCouponsState>
  implements CouponItemController
{
  constructor(
    private readonly coupons: CouponRepository,
    private readonly mapper: CouponMapper,
    private readonly ways: CouponItemStrategyFactory,
    private readonly factory: { readonly constants: ConstantsTable },
    private readonly builder: HomeCouponsStateBuilder,
  ) {
    super(emptyHome);
  }

  async activateCoupon(cds: string, variant: ECouponVariants): Promise<void> {
    try {
      const { coupons } = await this.coupons.activateCoupon(cds);
      const success = this.factory.constants.enjoyTheDiscount(variant === ECouponVariants.exclusiveApp);
      this.builder.setCoupons(this.mapper.mapCoupons(coupons)).setSuccess(success);
    } catch (error) {
      if (isSessionOver(error)) return;
      captureException(error);
      this.builder.setError('Erro ao ativar cupom');
    }
    this.setState(this.builder.getState());
  }

  findProucts(sku?: string | null): void {
    this.ways.handleCouponNavigation(sku);
  }
}
