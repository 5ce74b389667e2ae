import type { CartButtonController, CartButtonState } from '@zq-bc/ports';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';

/** What the cart button of package screens shows and opens. */
export class CartButtonControllerImpl implements CartButtonController {
  private readonly cart = Container.get(CartProvider);
  private readonly buttons = new Set<() => void>();

  subscribe(listener: (state: CartButtonState) => void): () => void {
    const tell = () => listener(this.mapCartStateToButtonState(this.cart.state));
    const stop = this.cart.subscribe(tell);
    this.buttons.add(tell);
    return () => {
      stop();
      this.buttons.delete(tell);
    };
  }

  /** The list may have been there long before the button, which then hears of no change. */
  async onLoad(): Promise<void> {
    await this.cart.loadLocalSimpleProductList();
    for (const tell of this.buttons) tell();
  }

  mapCartStateToButtonState({ simpleProductList }: CartProvider['state']): CartButtonState {
    const count = simpleProductList.reduce((sum, { qty }) => sum + qty, 0);
    return { count, label: count > 9 ? '9+' : String(count) };
  }

  navigateToCart(): void {
    Navigation.navigate('CartPage');
  }
}
