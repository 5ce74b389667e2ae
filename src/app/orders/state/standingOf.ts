import { backendNow } from '@zq-bc/ports';
import { PaymentType } from '~/app/core/enums';
import { Localized } from '~/app/core/texts';
import { type CancellationCase, CancellationFlow, findCancellation } from '../cancellation/findCancellation';
import { type Order, type SellerOrder, TimelineStatusValues } from './Order';
import { paidLater } from './paidLater';

export type OrderState =
  | 'cancelled'
  /** The customer has asked for it, and the answer isn't there yet. */
  | 'cancelling'
  | 'unpaid'
  /** Not paid in time, and can't be paid any more. */
  | 'expired'
  | 'underWay'
  /** Waits in its store. */
  | 'ready'
  | 'arrived';

export interface OrderStanding {
  state: OrderState;
  /** How it can be cancelled or given back; nothing when that is over. */
  help?: CancellationCase;
}

/** Asked for, or made, on this phone since the order was loaded. */
export type Cancellation = 'asked' | 'made';

interface Circumstances {
  /** The time until which it can be paid is over. */
  isLate?: boolean;
  cancellation?: Cancellation;
}

/** Until when the order can be paid. A bank slip tells only the bank. */
export function deadlineOf({ payment: { type, pix, paymentLink } }: Order): string | undefined {
  if (type === PaymentType.pix) return pix?.expirationDate;
  return type === PaymentType.payment_link ? paymentLink?.expirationDate : undefined;
}

/** Whether the customer's money was taken or reserved, so that some comes back when the order is cancelled. */
export const isCharged = ({ payment, currentStatus }: Order): boolean =>
  currentStatus.isPaid || !paidLater.includes(payment.type);

function isUnpaid({ payment, currentStatus, statusHistoryV2 }: Order): boolean {
  const { paymentAccept } = Localized.strings.orderList.statusTag;
  const isAwaited = ({ title, status }: Order['statusHistoryV2'][number]) =>
    title === paymentAccept && status === TimelineStatusValues.PENDING;
  return (
    !currentStatus.isPaid && (paidLater.includes(payment.type) || Boolean(statusHistoryV2?.some(isAwaited)))
  );
}

const isCalled = ({ currentStatus }: SellerOrder, status: 'entregue' | 'prontoParaRetirada') =>
  currentStatus.title?.toLowerCase() ===
  Localized.strings.cancellationOrder.orderDetail.listStatus[status].toLowerCase();
const isDelivered = (order: SellerOrder) => isCalled(order, 'entregue');

function progressOf(order: SellerOrder): OrderState {
  const { isCanceled, isComplete } = order.currentStatus;
  if (isCanceled) return 'cancelled';
  if (isComplete || isDelivered(order)) return 'arrived';
  return isCalled(order, 'prontoParaRetirada') ? 'ready' : 'underWay';
}

/** Whether its link takes the customer's money, whatever they wanted to pay with: never twice, and never for nothing. */
export function hasOpenLink({ payment, currentStatus }: Order, state: OrderState): boolean {
  if (payment.type === PaymentType.payment_link) return state === 'unpaid';
  const { linkStatus, expirationDate = '' } = payment.paymentLink ?? {};
  const isWanted = !currentStatus.isPaid && state !== 'cancelled' && state !== 'cancelling';
  return isWanted && linkStatus === 'active' && Date.parse(expirationDate) > backendNow();
}

/** How one seller's share stands: paid and cancelled with the whole order, but on a way of its own. */
export function stateOfPart(part: SellerOrder, whole: OrderState): OrderState {
  const hasOwnWay = whole === 'underWay' || whole === 'ready' || whole === 'arrived';
  const own = progressOf(part);
  return hasOwnWay || own === 'cancelled' ? own : whole;
}

/** How a whole order stands, and what its customer can still do about it. */
export function standingOf(order: Order, circumstances: Circumstances = {}): OrderStanding {
  const { isLate = Date.parse(deadlineOf(order) ?? '') <= backendNow(), cancellation } = circumstances;
  const progress = progressOf(order);
  if (progress === 'cancelled' || cancellation === 'made') return { state: 'cancelled' };
  if (cancellation === 'asked') return { state: 'cancelling' };
  const help = findCancellation(order);
  // What was fetched from a store can still be exchanged or given back there.
  const canReturn = !isDelivered(order) && help.flow !== CancellationFlow.CANCELAMENTO;
  if (progress === 'arrived') return { state: 'arrived', help: canReturn ? help : undefined };
  if (!isUnpaid(order)) return { state: progress, help };
  return { state: isLate ? 'expired' : 'unpaid', help };
}
