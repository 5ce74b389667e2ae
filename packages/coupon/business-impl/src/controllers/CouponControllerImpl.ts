import type { Navigator } from '@zq-bc/ports';
import type { CouponController } from '../../contracts';

export const CHECKOUT_ROUTE = 'coupon/coupon-checkout';

export class CouponControllerImpl implements CouponController {
  constructor(private readonly navigator: Navigator) {}

  start(origin: string): void {
    this.navigator.addToStack(origin === 'checkout' ? CHECKOUT_ROUTE : 'coupon/home-coupon');
  }
}
