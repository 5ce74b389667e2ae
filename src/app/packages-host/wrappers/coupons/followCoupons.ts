import type { CouponMagentoRepository, CouponRepository } from '@zq-bc-coupon/business-impl/contracts';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { captureException } from '~/app/core/logging';
import { CouponProvider } from '~/app/offers';

const expectCoupon = () => Container.get(CartProvider).expectCoupon();

/** Coupons lower prices, so a cart that is known is asked for again. */
async function reloadCart(takeCoupon: () => void): Promise<void> {
  const cart = Container.get(CartProvider);
  if (!cart.state.cart) return;
  takeCoupon();
  await cart.queryCart();
}

function reload(takeCoupon: () => void): void {
  Container.get(CouponProvider).fetchCoupons().catch(captureException);
  reloadCart(takeCoupon).catch(captureException);
}

/** Coupons that change in the package change for the host too. */
export class CouponRepositoryDecorator implements CouponRepository {
  constructor(private readonly coupons: CouponRepository) {}

  getCoupons = () => this.coupons.getCoupons();
  getCouponsActivated = () => this.coupons.getCouponsActivated();

  async activateCoupon(cds: string) {
    const takeCoupon = expectCoupon();
    const answer = await this.coupons.activateCoupon(cds);
    reload(takeCoupon);
    return answer;
  }

  async associateCoupon(code: string): Promise<void> {
    const takeCoupon = expectCoupon();
    await this.coupons.associateCoupon(code);
    reload(takeCoupon);
  }
}

export class CouponMagentoRepositoryDecorator implements CouponMagentoRepository {
  constructor(private readonly coupons: CouponMagentoRepository) {}

  /** The checkout, to which this leads back, shows the cart with its coupon. */
  async addCoupon(code: string) {
    const takeCoupon = expectCoupon();
    const answer = await this.coupons.addCoupon(code);
    await reloadCart(takeCoupon);
    return answer;
  }
}
