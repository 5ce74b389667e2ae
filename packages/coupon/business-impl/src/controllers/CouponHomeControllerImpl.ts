import { captureException, isSessionOver, messageFor, StateController } from '@zq-bc/ports';
import {
  type CouponHomeController,
  type CouponMapper,
  type CouponRepository,
  type HomeCouponsState,
  LOAD_FAILURE,
} from '../../contracts';
import type { ConstantsTable } from '../constants/constantsTable';
import { emptyHome, type HomeCouponsStateBuilder } from '../HomeCouponsStateBuilder';
import { validateCode } from './validateCode';

export class CouponHomeControllerImpl
  extends StateController<HomeCouponsState>
  implements CouponHomeController
{
  constructor(
    private readonly coupons: CouponRepository,
    private readonly mapper: CouponMapper,
    private readonly factory: { readonly constants: ConstantsTable },
    private readonly builder: HomeCouponsStateBuilder,
  ) {
    super(emptyHome);
  }

  protected override beginAnew(): void {
    super.beginAnew();
    this.builder.reset();
  }

  async get(): Promise<void> {
    try {
      const { coupons, isEnableCouponProvider } = await this.coupons.getCoupons();
      this.builder
        .reset()
        .setCoupons(this.mapper.mapCoupons(coupons))
        .setEnableCouponInput(Boolean(isEnableCouponProvider));
    } catch (error) {
      captureException(error);
      this.builder.reset().setError(LOAD_FAILURE);
    }
    this.setState(this.builder.getState());
  }

  async onAssociateInput(code?: string): Promise<void> {
    try {
      await this.validateAssociateCupom(code);
      await this.get();
      this.builder.setSuccess(this.factory.constants.couponAdd);
    } catch (error) {
      if (isSessionOver(error)) return;
      const { invalidCoupon } = this.factory.constants;
      this.builder.setError(messageFor(error, invalidCoupon));
    }
    this.setState(this.builder.getState());
  }

  async validateAssociateCupom(code?: string): Promise<void> {
    await this.coupons.associateCoupon(validateCode(code, this.factory.constants));
  }
}
