/*
 * Loads and activates coupons behind the `coupon_enabled` flag and publishes the result as state.
 * Each state is spread from `noCoupons`, so a new one ends the loading and clears an earlier error
 * or list.
 */
import { type FeatureFlag, type Logger, messageFor } from '@zq-bc/ports';
import type { CouponRepositoryApi } from '@zq-bc-coupon/business-impl/contracts';
import type { OfferCouponController, OfferCouponState } from '../../contracts';
import { AbstractSubscribableController } from './AbstractSubscribableController';

const noCoupons: OfferCouponState = { loading: false, showCoupon: false, coupons: [], errorMessage: '' };

export class OfferCouponControllerImpl
  extends AbstractSubscribableController<OfferCouponState>
  implements OfferCouponController
{
  constructor(
    private readonly coupons: CouponRepositoryApi,
    private readonly logger: Logger,
    private readonly flags: FeatureFlag,
  ) {
    super(noCoupons);
  }

  async onLoad(): Promise<void> {
    this.observer({ ...noCoupons, loading: true });
    try {
      // Read inside the try, so a failing flag lookup also ends as an error message and not as
      // endless loading.
      if (!this.isOn()) {
        this.observer(noCoupons);
        return;
      }
      const { coupons } = await this.coupons.getCoupons();
      this.observer({ ...noCoupons, coupons, showCoupon: true });
    } catch (error) {
      const message = messageFor(error);
      this.observer({ ...noCoupons, errorMessage: message });
      this.logger.error(message, error);
    }
  }

  async activateCoupon(cds: string): Promise<void> {
    if (!this.isOn()) {
      // With the flag off the repository is not called, and the list is emptied along with the
      // message.
      this.observer({ ...noCoupons, errorMessage: 'Não foi possível ativar seu cupom' });
      return;
    }
    // No catch here: a rejection goes to the caller and the state stays as it was.
    const { coupons } = await this.coupons.activateCoupon(cds);
    this.observer({ ...noCoupons, coupons, showCoupon: true });
  }

  navigateToProduct(sku?: string | null): void {
    this.coupons.findProduct(sku);
  }

  private isOn(): boolean {
    return this.flags.get('coupon_enabled').asBoolean;
  }
}
