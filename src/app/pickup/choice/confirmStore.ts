import type { CartProduct } from '~/app/cart/shared';
import type { CheckoutForm } from '~/app/checkout/shared';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import type { NewBuyAndPickUpTabs, PickUpStore } from '../PickUpStore';
import { getOwnProducts } from './ownProducts';
import { pickUpEvents } from './pickUpEvents';
import { findShortProducts, quantityLeft } from './stock';

export interface StoreChoice {
  store: PickUpStore;
  /** Where the store was found */
  buyAndPickupTab: NewBuyAndPickUpTabs;
}

interface PickUp {
  /** The page that asks. Once the customer has left it, the store is no longer wanted. */
  pageKey: string;
  checkoutForm?: CheckoutForm;
}

/** What the pages between a store and the checkout are opened with. */
export interface StoreConfirmation {
  store: PickUpStore;
  /** Takes the store, once it is settled who goes there. */
  confirmHandler: (pickUp: PickUp) => Promise<void>;
}

interface Confirmation extends StoreChoice, PickUp {
  /** What stays in the cart of a product that the store is short of; what the store has, unless told otherwise. */
  getQuantity?: (product: CartProduct) => number;
}

function takeStore(choice: Confirmation, isUpdateCart: boolean): void {
  const { store, buyAndPickupTab, checkoutForm } = choice;
  if (!Navigation.isOpen(choice.pageKey)) return;
  Container.get(CartProvider).setState({ isStockPartial: isUpdateCart, isUpdateCart });
  pickUpEvents.storeConfirmed(store, buyAndPickupTab, isUpdateCart);
  Navigation.navigate('CheckoutPage', { store, checkoutForm });
}

/**
 * Takes the store and goes back to the open checkout. Where the store is short of something, the cart is adjusted first;
 * when that fails, the customer stays where they are.
 */
export async function confirmStore(choice: Confirmation): Promise<void> {
  const { store, getQuantity = product => quantityLeft(store, product) } = choice;
  const changes = findShortProducts(store, getOwnProducts()).map(product => ({
    sku: product.sku,
    skuString: product.skuString,
    qty: getQuantity(product),
  }));
  if (!changes.length) {
    takeStore(choice, false);
    return;
  }
  const { error } = await Container.get(CartProvider).setQuantities(changes);
  // The cart forgets its store with every change, so the new one has to come after.
  if (!error) takeStore(choice, true);
}
