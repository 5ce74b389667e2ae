import type { CartButtonController, CartButtonState } from '@zq-bc/ports';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';

/** What the cart button of package screens shows and opens. */
export class CartButtonControllerImpl implements CartButtonController {
  private readonly cart = Container.get(CartProvider);

  subscribe(listener: (state: CartButtonState) => void): () => void {
    return this.cart.subscribe(() => listener(this.mapCartStateToButtonState(this.cart.state)));
  }

  onLoad(): Promise<void> {
    return this.cart.loadLocalSimpleProductList();
  }

  mapCartStateToButtonState({ simpleProductList }: CartProvider['state']): CartButtonState {
    const count = simpleProductList.reduce((sum, { qty }) => sum + qty, 0);
    return { count, label: count > 9 ? '9+' : String(count) };
  }

  navigateToCart(): void {
    Navigation.navigate('CartPage');
  }
}
