import type { CouponMagentoRepository, CouponRepository } from '@zq-bc-coupon/business-impl/contracts';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { captureException } from '~/app/core/logging';
import { CouponProvider } from '~/app/offers';

/** Coupons lower prices, so a cart that is known is asked for again. */
async function reloadCart(): Promise<void> {
  const cart = Container.get(CartProvider);
  if (!cart.state.cart) return;
  cart.takeNewCoupon();
  await cart.queryCart();
}

function reload(): void {
  Container.get(CouponProvider).fetchCoupons().catch(captureException);
  reloadCart().catch(captureException);
}

/** Coupons that change in the package change for the host too. */
export class CouponRepositoryDecorator implements CouponRepository {
  constructor(private readonly coupons: CouponRepository) {}

  getCoupons = () => this.coupons.getCoupons();
  getCouponsActivated = () => this.coupons.getCouponsActivated();

  async activateCoupon(cds: string) {
    const answer = await this.coupons.activateCoupon(cds);
    reload();
    return answer;
  }

  async associateCoupon(code: string): Promise<void> {
    await this.coupons.associateCoupon(code);
    reload();
  }
}

export class CouponMagentoRepositoryDecorator implements CouponMagentoRepository {
  constructor(private readonly coupons: CouponMagentoRepository) {}

  /** The checkout, to which this leads back, shows the cart with its coupon. */
  async addCoupon(code: string) {
    const answer = await this.coupons.addCoupon(code);
    await reloadCart();
    return answer;
  }
}
