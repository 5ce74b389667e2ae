import { BenviraProvider } from '~/app/benefits';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { PurchaseProvider } from '../order/PurchaseProvider';
import { CheckoutPageProvider } from '../page/CheckoutPageProvider';
import { checkSeenCart, haveSamePrices, seeCart } from './checkSeenCart';
import type { SeenCart } from './OrderCheck';
import { isDebitOutdated } from './orderGate';

/** Brings the cart up to date. When a price has changed, the active benefit may have done so on another phone. */
export async function renewCart(seen: SeenCart): Promise<boolean> {
  const { reloadCart } = Container.get(CheckoutPageProvider);
  if (!(await reloadCart())) return false;
  if (haveSamePrices(seen, seeCart()) || !(await Container.get(BenviraProvider).checkActiveCard()))
    return true;
  return reloadCart();
}

/** Tells customers who come back to the checkout what has changed meanwhile, but nothing that they have changed. */
export async function renewSeenCart(): Promise<void> {
  const cart = Container.get(CartProvider);
  const purchase = Container.get(PurchaseProvider);
  const { cart: before } = cart.state;
  const seen = seeCart();
  let isTheirs = cart.state.isCartStale;
  // Also what they change while the newest record is on its way.
  const stop = cart.subscribe(() => {
    if (cart.state.cart === before) isTheirs ||= cart.state.isCartStale;
  });
  const isRenewed = await renewCart(seen).finally(stop);
  if (!isRenewed || !before || isTheirs) return;
  if (cart.state.isCartStale || purchase.state.stage !== 'open') return;
  // They may have chosen another delivery by now.
  const { benefitCard } = seen;
  const change = checkSeenCart({ seen: { ...seeCart({ ...cart.state, cart: before }), benefitCard } });
  // That says that the sum has changed, and what to do about it.
  if (change && !isDebitOutdated(purchase.state.objection)) purchase.object(change);
}
