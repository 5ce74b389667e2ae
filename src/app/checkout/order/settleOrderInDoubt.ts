import { backendNow } from '@zq-bc/ports';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { NetworkStatusProvider } from '~/app/core/graphql';
import { captureException } from '~/app/core/logging';
import { FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import { UserProvider } from '~/app/core/session';
import { singleFlight } from '~/app/core/singleFlight';
import { Localized } from '~/app/core/texts';
import type { OrderFragment } from '~/app/data/graphql/operations.generated';
import { standingOf } from '~/app/orders/shared';
import { endPurchase, finishOrder } from './finishOrder';
import { findOrderInDoubt, forgetOrderInDoubt, listNewestOrders, readOrderInDoubt } from './orderInDoubt';
import { PurchaseProvider } from './PurchaseProvider';

const PAUSE = 5000;
/** What doesn't stand after this time was never made: no back end takes as long. */
const LONGEST = 120_000;

let nextLook: ReturnType<typeof setTimeout> | undefined;

/** Looks again soon: an order whose answer got lost may still be on its way. */
export function settleSoon(): void {
  clearTimeout(nextLook);
  nextLook = setTimeout(() => void settleOrderInDoubt().catch(captureException), PAUSE);
}

/**
 * Finds out what became of the order in doubt, and tells the customer. An order takes its cart with it: one that was
 * filled since is another purchase, and stays. Gives whether the way is free for an order: none is in doubt, and none
 * has just turned up.
 */
export const settleOrderInDoubt = singleFlight(async (): Promise<boolean> => {
  const purchase = Container.get(PurchaseProvider);
  const known = await readOrderInDoubt();
  purchase.setInDoubt(known !== null);
  if (!known) return true;
  // The checkout asks again after the login.
  if (!Container.get(UserProvider).isLogged()) return false;
  const { hasInternetConnection } = Container.get(NetworkStatusProvider).state;
  // The checkout says that it waits, so nobody hears of every question that fails.
  if (!hasInternetConnection || !Navigation.ref?.isReady() || !(await listNewestOrders())) {
    settleSoon();
    return false;
  }
  const cart = Container.get(CartProvider);
  // Waits for an order that is being created. Its checkout tells how that ends.
  const record = await cart.queryCart();
  const sent = await readOrderInDoubt();
  if (!sent || cart.isOrdered) {
    purchase.setInDoubt(false);
    return !cart.isOrdered;
  }

  const order = record && (await findOrderInDoubt(sent));
  const isCartOver = record?.products.length === 0;
  if (order && (isCartOver || order.payment.type === sent.payment)) {
    await tellOrder(order, isCartOver);
    return false;
  }
  if (order === undefined || backendNow() - sent.time < LONGEST) {
    settleSoon();
    return false;
  }
  await forgetOrderInDoubt();
  purchase.setInDoubt(false);
  const { inDoubt, cartChanged } = Localized.strings.checkout;
  // Without its cart, it may be an order that the list doesn't show as it was sent.
  purchase.object({ message: isCartOver ? cartChanged.emptied : inDoubt.notMade });
  return true;
});

async function tellOrder(order: OrderFragment, isCartOver: boolean): Promise<void> {
  const { id, idString } = order;
  const { state } = standingOf({ childrenOrder: null, ...order });
  if (isCartOver && state !== 'cancelled' && state !== 'expired') {
    finishOrder(order);
    return;
  }
  const page = { name: 'OrderDetailPage', params: { id, idString } };
  if (isCartOver) {
    Navigation.resetToRoot([page]);
    endPurchase();
  } else {
    await forgetOrderInDoubt();
    Container.get(PurchaseProvider).setInDoubt(false);
    Navigation.push(page);
  }
  const message = Localized.strings.checkout.inDoubt.made(idString);
  FlashMessageService.show({ type: FlashMessageType.Info, message }, true);
}
