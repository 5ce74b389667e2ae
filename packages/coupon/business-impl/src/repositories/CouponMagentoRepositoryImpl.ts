import { brandOf, type CarrinhoRepository, type EnvironmentConfig } from '@zq-bc/ports';
import type { AddressRepository, UserRepository } from '@zq-bc-account/business-impl/contracts';
import type { CouponMagentoRepository } from '../../contracts';
import type { Operations } from '../../endpoints.generated';

export class CouponMagentoRepositoryImpl implements CouponMagentoRepository {
  constructor(
    private readonly operations: Operations,
    private readonly users: UserRepository,
    private readonly addresses: AddressRepository,
    private readonly carts: CarrinhoRepository,
    private readonly environment: EnvironmentConfig,
  ) {}

  async addCoupon(coupon: string): Promise<{ addCartCoupon: boolean }> {
    const { vucCode } = await this.users.getCurrentUser();
    const address = await this.addresses.getDefaultAddress();
    const { token: cartToken } = this.carts.getToken();
    const isTov = brandOf(this.environment) === 'Calmitov';
    const cartCoupon = {
      coupon,
      ...(address && { zipCode: address.zipCode }),
      ...(address && isTov && { uf: address.uf }),
    };
    const variables = { cartCoupon, cartToken, vucCode };
    // A cart has one coupon, and may be told twice of it.
    return this.operations.change('CouponMageRepository.addCoupon', variables, 'repeat');
  }
}
