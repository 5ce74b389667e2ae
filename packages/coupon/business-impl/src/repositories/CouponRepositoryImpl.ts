import { brandOf, CustomerError, type EnvironmentConfig } from '@zq-bc/ports';
import type { UserRepository } from '@zq-bc-account/business-impl/contracts';
import {
  activatedCoupons,
  type Coupon,
  type CouponList,
  type CouponRepository,
  isInForce,
} from '../../contracts';
import type { Operations } from '../../endpoints.generated';
import type { ConstantsTable } from '../constants/constantsTable';

export class CouponRepositoryImpl implements CouponRepository {
  /** Each activation brings the whole list, so they go out one at a time. */
  private lastActivation: Promise<unknown> = Promise.resolve();

  constructor(
    private readonly operations: Operations,
    private readonly users: UserRepository,
    private readonly environment: EnvironmentConfig,
    private readonly factory: { readonly constants: ConstantsTable },
  ) {}

  async getCoupons(): Promise<CouponList> {
    const { listCoupons } = await this.operations.run('CouponRepository.getCoupons');
    return listCoupons;
  }

  async getCouponsActivated(): Promise<Coupon[]> {
    const { coupons } = await this.getCoupons();
    return activatedCoupons(coupons);
  }

  activateCoupon(cds: string): Promise<Pick<CouponList, 'coupons'>> {
    const activation = this.lastActivation.then(async () => {
      const { vucCode } = await this.users.getCurrentUser();
      const key = 'CouponRepository.ActivateCoupons';
      const answer = await this.operations.change(key, { cds, vucCode }, async () => {
        const coupons = await this.findWith(cds);
        return coupons && { newActivateCoupon: { coupons } };
      });
      return answer.newActivateCoupon;
    });
    this.lastActivation = activation.catch(() => {});
    return activation;
  }

  async associateCoupon(cdCoupon: string): Promise<void> {
    const { vucCode } = await this.users.getCurrentUser();
    const isQuor = brandOf(this.environment) === 'Calmiquor';
    const { associateCoupon } = await this.operations.change(
      isQuor ? 'CouponRepository.associateCouponCalmiQuor' : 'CouponRepository.associateCouponCalmitov',
      { cdCoupon, vucCode },
      async () => ((await this.findWith(cdCoupon)) ? { associateCoupon: { error: null } } : undefined),
    );
    const { error } = associateCoupon;
    if (error) throw new CustomerError(error[0]?.message || this.factory.constants.invalidCoupon);
  }

  /** The coupons, if that one is in force. */
  private async findWith(code: string) {
    const { coupons } = (await this.operations.run('CouponRepository.getCoupons')).listCoupons;
    return isInForce(coupons, code) ? coupons : undefined;
  }
}
