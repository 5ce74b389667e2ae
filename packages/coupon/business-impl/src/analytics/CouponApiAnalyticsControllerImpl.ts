import type { Analytics, Logger } from '@zq-bc/ports';
import type { Coupon, CouponApiAnalyticsController, CouponMapper } from '../../contracts';
import { CouponEvents } from './CouponEvents';
import { mapEventLabel } from './mapEventLabel';

const screen = '/Ofertas';
const category = 'cupom_ofertas';

/** The events of the coupons among the offers. Those of a search for products bear the name of an activation. */
export class CouponApiAnalyticsControllerImpl extends CouponEvents implements CouponApiAnalyticsController {
  constructor(
    analytics: Analytics,
    logger: Logger,
    private readonly mapper: CouponMapper,
  ) {
    super(analytics, logger);
  }

  analyticsEventActiveCoupom(coupon: Coupon): void {
    this.send('ativar_cupom', screen, category, `ativar_cupom_ofertas_${this.kindOf(coupon)}`);
  }

  analyticsEventSeeRules(coupon: Coupon): void {
    const label = `ver_regras_cupom_ofertas_${this.kindOf(coupon)}`;
    this.send('ver_regras_cupom_ofertas', screen, category, label);
  }

  analyticsEventFindoProducts(coupon: Coupon): void {
    this.send('ativar_cupom', screen, category, `buscar_produtos_ofertas_${this.kindOf(coupon)}`);
  }

  private kindOf(coupon: Coupon): string {
    const { couponVariant, type } = this.mapper.mapCoupon(coupon);
    return mapEventLabel(couponVariant, type);
  }
}
