import type { Navigator } from '@zq-bc/ports';
import type { CouponController } from '../../contracts';

export class CouponControllerImpl implements CouponController {
  constructor(private readonly navigator: Navigator) {}

  start(origin: string): void {
    this.navigator.navigate(origin === 'checkout' ? 'coupon/coupon-checkout' : 'coupon/home-coupon');
  }
}
