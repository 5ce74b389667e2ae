import type { CartController, PackageCart } from '@zq-bc/ports';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';

/** Gives packages the cart that the app's own pages show. */
export class CartControllerImpl implements CartController {
  private readonly cart = Container.get(CartProvider);

  /** The cart as it is now; when that can't be had, as it was last. */
  async getCart(): Promise<PackageCart | undefined> {
    const cart = (await this.cart.queryCart()) ?? this.cart.state.cart;
    return cart && { ...cart, coupon: cart.discount, total: cart.oldSubtotal };
  }

  /** Products are changed on the host's cart page only. */
  async updateProducts(): Promise<void> {}
}
