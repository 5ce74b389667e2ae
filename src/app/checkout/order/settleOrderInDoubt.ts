import dayjs from 'dayjs';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { NetworkStatusProvider } from '~/app/core/graphql';
import { captureException } from '~/app/core/logging';
import { FlashMessageDuration, FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import { singleFlight } from '~/app/core/singleFlight';
import { Localized } from '~/app/core/texts';
import type { OrderFragment } from '~/app/data/graphql/operations.generated';
import { endPurchase, finishOrder } from './finishOrder';
import { findOrderInDoubt, forgetOrderInDoubt, readOrderInDoubt } from './orderInDoubt';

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
 * filled since is another purchase, and stays. Gives whether an order has turned up.
 */
export const settleOrderInDoubt = singleFlight(async (): Promise<boolean> => {
  const isOnline = Container.get(NetworkStatusProvider).state.hasInternetConnection;
  if (!isOnline || !(await readOrderInDoubt())) return false;
  if (!Navigation.ref?.isReady()) {
    settleSoon();
    return false;
  }
  const cart = Container.get(CartProvider);
  // Waits for an order that is being created. Its checkout tells how that ends.
  const record = await cart.queryCart();
  const sent = await readOrderInDoubt();
  if (!sent || cart.isOrdered) return false;

  const order = record && (await findOrderInDoubt(sent));
  const isCartOver = record?.products.length === 0;
  if (order && (isCartOver || order.payment.type === sent.payment)) {
    await tellOrder(order, isCartOver);
    return true;
  }
  if (Date.now() - sent.time < LONGEST) {
    settleSoon();
    return false;
  }
  // Nobody can be asked now: the next start or connection asks again.
  if (order === undefined) return false;
  await forgetOrderInDoubt();
  if (!isCartOver) tell(FlashMessageType.Error, Localized.strings.checkout.inDoubt.notMade);
  return false;
});

const tell = (type: FlashMessageType, message: string) =>
  FlashMessageService.show({ type, message, messageDuration: FlashMessageDuration.VeryLong }, true);

async function tellOrder(order: OrderFragment, isCartOver: boolean): Promise<void> {
  const { currentStatus, payment, id, idString } = order;
  const isPixOver = payment.pix && !currentStatus.isPaid && dayjs().isAfter(payment.pix.expirationDate);
  if (isCartOver && !currentStatus.isCanceled && !isPixOver) {
    finishOrder(order);
    return;
  }
  const page = { name: 'OrderDetailPage', params: { id, idString } };
  if (isCartOver) {
    Navigation.resetToRoot([page]);
    endPurchase();
  } else {
    await forgetOrderInDoubt();
    Navigation.push(page);
  }
  tell(FlashMessageType.Info, Localized.strings.checkout.inDoubt.made(idString));
}
