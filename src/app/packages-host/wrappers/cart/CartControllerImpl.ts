import type { CartController, PackageCart } from '@zq-bc/ports';
import { resetWithCustomer } from '~/app/core/customerState';
import { query } from '~/app/core/graphql';

export class CartControllerImpl implements CartController {
  private cart?: PackageCart;

  constructor() {
    resetWithCustomer(() => {
      this.cart = undefined;
    });
  }

  async getCart(): Promise<PackageCart | undefined> {
    const data = await query(
      'cart',
      {},
      {
        fetchPolicy: 'network-only',
        onError: error => console.warn('CartController.getCart', error),
      },
    );
    const cart = data?.cart?.cart;
    if (cart) this.cart = { ...cart, coupon: cart.discount, total: cart.oldSubtotal };
    return this.cart;
  }

  /** Products are changed on the host's cart page only. */
  async updateProducts(): Promise<void> {}
}
