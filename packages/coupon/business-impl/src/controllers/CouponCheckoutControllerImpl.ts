import { captureException, type Navigator, StateController } from '@zq-bc/ports';
import {
  type CouponCheckoutController,
  type CouponMagentoRepository,
  type CouponMapper,
  type CouponRepository,
  CupomCheckoutState,
} from '../../contracts';
import type { ConstantsTable } from '../constants/constantsTable';
import { CHECKOUT_ROUTE } from './CouponControllerImpl';
import { validateCode } from './validateCode';

export class CouponCheckoutControllerImpl
  extends StateController<CupomCheckoutState>
  implements CouponCheckoutController
{
  constructor(
    private readonly navigator: Navigator,
    private readonly coupons: CouponRepository,
    private readonly cartCoupons: CouponMagentoRepository,
    private readonly mapper: CouponMapper,
    private readonly factory: { readonly constants: ConstantsTable },
  ) {
    super(new CupomCheckoutState());
  }

  async get(): Promise<void> {
    try {
      const activated = await this.coupons.getCouponsActivated();
      this.setState(new CupomCheckoutState(this.mapper.mapCoupons(activated)));
    } catch (error) {
      captureException(error);
      this.setState(CupomCheckoutState.onError('Erro ao buscar cupons', this.getState()));
    }
  }

  async onAssociateInput(code?: string): Promise<void> {
    try {
      await this.validateAssociateCupom(code);
    } catch (error) {
      captureException(error);
      await this.addCouponMagento(code?.trim() ?? '');
      return;
    }
    await this.get();
  }

  async addCouponMagento(code: string): Promise<void> {
    const { addCartCoupon } = await this.cartCoupons.addCoupon(code).catch(() => ({ addCartCoupon: false }));
    // The customer may have left meanwhile; then there is nothing to go back from.
    if (addCartCoupon) this.navigator.removeFromStack([CHECKOUT_ROUTE]);
    else this.setState(CupomCheckoutState.onError(this.factory.constants.invalidCoupon, this.getState()));
  }

  async validateAssociateCupom(code?: string): Promise<void> {
    await this.coupons.associateCoupon(validateCode(code, this.factory.constants));
  }
}
