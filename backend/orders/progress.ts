import type { Order, OrderTimelineEntry } from '../schema.generated.ts';
import type { PlacedOrder } from '../state.ts';
import type { OrderRecord } from './toOrder.ts';

/** An order's steps: each one's title on the timeline, and what the order's status is called meanwhile. */
type Road = readonly (readonly [title: string, status: string])[];

const start: Road = [
  ['Pedido recebido', 'Em Análise'],
  ['Pagamento aprovado', 'Em Análise'],
  ['Pedido separado', 'Em Separação'],
  ['Nota fiscal emitida', 'Em Separação'],
];
const delivery: Road = [
  ...start,
  ['Em processo de entrega', 'Em Transporte'],
  ['Pedido entregue', 'Entregue'],
];
const pickUp: Road = [
  ...start,
  ['Pronto para retirada', 'Pronto para retirada'],
  ['Pedido retirado', 'Entregue'],
];
const PAYMENT = 1;
const INVOICE = 3;
const LAST = delivery.length - 1;

const writeTime = (time: number) =>
  new Date(time).toLocaleString('pt-BR', { timeZone: 'America/Sao_Paulo' }).replace(',', '');

/** How far an order has got. A paid one has its payment behind it. */
export function stepOf(
  { paidAt, staysAt = LAST }: Pick<PlacedOrder, 'paidAt' | 'staysAt'>,
  stepTime: number,
): number {
  const sincePayment = paidAt ? Math.floor((Date.now() - paidAt) / stepTime) : 0;
  return Math.min(staysAt, PAYMENT + sincePayment);
}

/** A bank slip can be paid until its order is cancelled. */
const deadlineOf = ({ pix, paymentLink }: OrderRecord['payment']) => pix ?? paymentLink;

/** Whether money for an order is taken now. */
export function isPayable({ order, paidAt, cancelledAt }: PlacedOrder): boolean {
  const end = deadlineOf(order.payment)?.expirationDate;
  return !paidAt && !cancelledAt && (!end || Date.parse(end) > Date.now());
}

/** Until its invoice is issued an order can be cancelled. Tells whether it is cancelled now. */
export function cancelPlacedOrder(placed: PlacedOrder, stepTime: number): boolean {
  if (stepOf(placed, stepTime) >= INVOICE) return false;
  placed.cancelledAt = Date.now();
  return true;
}

function timelineOf(road: Road, placed: PlacedOrder, stepTime: number): OrderTimelineEntry[] {
  const { placedAt, paidAt, cancelledAt } = placed;
  const current = stepOf(placed, stepTime);
  const timeline = road.map(([title], step): OrderTimelineEntry => {
    const isDone = step <= current;
    const isAwaited = step === PAYMENT && !paidAt;
    return {
      title: isAwaited ? 'Aguardando pagamento' : title,
      status: isDone && !isAwaited ? 'success' : 'pending',
      date: isDone ? writeTime(paidAt && step > 0 ? paidAt + (step - PAYMENT) * stepTime : placedAt) : null,
      isCurrentStatus: step === current,
    };
  });
  if (!cancelledAt) return timeline;
  const done = timeline.slice(0, current + 1).map(entry => ({ ...entry, isCurrentStatus: false }));
  const end = {
    title: 'Pedido Cancelado',
    status: 'error',
    date: writeTime(cancelledAt),
    isCurrentStatus: true,
  };
  return [...done, end];
}

function withStatus(record: OrderRecord, placed: PlacedOrder, stepTime: number): Order {
  const { paidAt, cancelledAt } = placed;
  const road = record.buyAndPickUp ? pickUp : delivery;
  const current = stepOf(placed, stepTime);
  const title = paidAt ? road[current]?.[1] : 'Aguardando Pagamento';
  const timeline = timelineOf(road, placed, stepTime);
  const { paymentLink } = record.payment;
  const linkStatus = isPayable(placed) ? 'active' : 'expired';
  return {
    ...record,
    payment: { ...record.payment, paymentLink: paymentLink && { ...paymentLink, linkStatus } },
    currentStatus: {
      title: cancelledAt ? 'Pedido Cancelado' : (title ?? ''),
      isCanceled: cancelledAt !== undefined,
      isPaid: paidAt !== undefined,
      isComplete: !cancelledAt && current === LAST,
    },
    statusHistoryV2: timeline,
    statusHistory: timeline.map(entry => ({
      title: entry.title,
      position: entry.isCurrentStatus ? 1 : entry.date ? 0 : 2,
    })),
    hasInvoice: paidAt !== undefined && current >= INVOICE && !cancelledAt,
  };
}

/** An order as it stands now; after its payment each step takes as long as the settings say. */
export function orderToday(placed: PlacedOrder, stepTime: number): Order {
  const { childrenOrder, ...order } = placed.order;
  const children = childrenOrder.map(child => withStatus(child, placed, stepTime));
  return { ...withStatus(order, placed, stepTime), childrenOrder: children.length > 0 ? children : null };
}
