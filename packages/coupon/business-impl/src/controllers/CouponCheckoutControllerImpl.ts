import {
  captureException,
  isLost,
  isSessionOver,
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
  LOAD_FAILURE,
} from '../../contracts';
import type { ConstantsTable } from '../constants/constantsTable';
import { CHECKOUT_ROUTE } from './CouponControllerImpl';
import { validateCode } from './validateCode';

/** Nobody has said then that the coupon isn't good. */
const isUnanswered = (error: unknown) => isLost(error) || error instanceof NoConnectionError;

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
      this.setState(CupomCheckoutState.onError(LOAD_FAILURE, this.getState()));
    }
  }

  async onAssociateInput(code?: string): Promise<void> {
    try {
      await this.validateAssociateCupom(code);
    } catch (error) {
      if (isSessionOver(error)) return;
      captureException(error);
      // It may be one of the customer's own, which the cart refuses.
      await this.addCouponMagento(code?.trim() ?? '', isUnanswered(error) ? messageFor(error) : undefined);
      return;
    }
    await this.get();
  }

  async addCouponMagento(code: string, refusal = this.factory.constants.invalidCoupon): Promise<void> {
    const fail = (message: string) => this.setState(CupomCheckoutState.onError(message, this.getState()));
    const isAwaited = this.watchAskers();
    try {
      const { addCartCoupon } = await this.cartCoupons.addCoupon(code);
      // Who has left the screen meanwhile may have opened it again.
      if (!isAwaited()) return;
      if (addCartCoupon) this.navigator.removeFromStack([CHECKOUT_ROUTE]);
      else fail(refusal);
    } catch (error) {
      if (!isAwaited() || isSessionOver(error)) return;
      fail(isUnanswered(error) ? messageFor(error) : refusal);
    }
  }

  async validateAssociateCupom(code?: string): Promise<void> {
    await this.coupons.associateCoupon(validateCode(code, this.factory.constants));
  }
}
