import {
  captureException,
  isLost,
  messageFor,
  type Navigator,
  NoConnectionError,
  StateController,
} from '@zq-bc/ports';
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
    const fail = (message: string) => this.setState(CupomCheckoutState.onError(message, this.getState()));
    const { invalidCoupon } = this.factory.constants;
    const isAwaited = this.watchAskers();
    try {
      const { addCartCoupon } = await this.cartCoupons.addCoupon(code);
      // Who has left the screen meanwhile may have opened it again.
      if (!isAwaited()) return;
      if (addCartCoupon) this.navigator.removeFromStack([CHECKOUT_ROUTE]);
      else fail(invalidCoupon);
    } catch (error) {
      if (!isAwaited()) return;
      // Nobody has said that a coupon isn't good which never arrived.
      const isUnknown = isLost(error) || error instanceof NoConnectionError;
      fail(isUnknown ? messageFor(error) : invalidCoupon);
    }
  }

  async validateAssociateCupom(code?: string): Promise<void> {
    await this.coupons.associateCoupon(validateCode(code, this.factory.constants));
  }
}
