import type { Customer } from '../data/customers.ts';
import type { Subscription } from '../data/subscriptions.ts';
import { stepOf } from '../orders/progress.ts';
import type { SubscriptionTracking } from '../schema.generated.ts';
import type { State } from '../state.ts';
import { writeWeek } from './calendar.ts';

/** For how many of an order's steps a delivery is still news. */
const NEWS = 3;

type Stage = [scenary: number, progress: number, description: string, append: string];

/** By the step that the order has reached */
const preparation: Stage = [1, 1, 'Estamos preparando', 'o seu pedido'];
const stages: Stage[] = [
  preparation,
  preparation,
  preparation,
  [2, 1, 'A nota fiscal do seu pedido', 'já está disponível'],
  [3, 2, 'O seu pedido está', 'a caminho'],
  [4, 3, 'O seu pedido foi', 'entregue'],
];

/** Why no order can be made for it. */
export function errorOf({ addressId, walletId, error }: Subscription, customer: Customer): string | null {
  const hasAddress = customer.addresses.some(({ id }) => id === addressId);
  const hasCard = customer.cards.some(({ idString }) => idString === walletId);
  if (!hasAddress && !hasCard) return 'ADDRESS_PAYMENT_PROBLEM';
  if (!hasCard) return 'PAYMENT_PROBLEM';
  return hasAddress ? (error ?? null) : 'ADDRESS_PROBLEM';
}

function findStage({ order }: Subscription, stepTime: number): Stage | undefined {
  if (!order?.paidAt || order.cancelledAt) return undefined;
  const isNews =
    order.staysAt !== undefined || Date.now() < order.paidAt + (stages.length - 1 + NEWS) * stepTime;
  return isNews ? stages[stepOf(order, stepTime)] : undefined;
}

/** What went wrong, and what the customer can do. */
function tellError(subscription: Subscription, customer: Customer): [string, string] {
  const refused = customer.cards.find(({ idString }) => idString === subscription.walletId);
  return subscription.error === 'PAYMENT_PROBLEM' && refused
    ? [
        `O cartão final ${refused.lastNumbers} foi recusado`,
        'Escolha outro cartão para receber o seu pedido.',
      ]
    : ['Não conseguimos fazer o seu pedido', 'Revise os dados da sua assinatura.'];
}

export function trackingOf(
  subscription: Subscription,
  customer: Customer,
  { settings }: State,
): SubscriptionTracking {
  const { nextOrderAt, period } = subscription;
  const [scenary, progress, description, append] = errorOf(subscription, customer)
    ? [5, 0, ...tellError(subscription, customer)]
    : (findStage(subscription, settings.orderStepTime) ?? [
        6,
        0,
        'A próxima entrega chega',
        writeWeek(nextOrderAt, period),
      ]);
  return { scenary, progress, description, append };
}

/** Until the order has arrived, its subscription stays as it is. */
export const isUnderWay = (tracking: SubscriptionTracking): boolean => tracking.scenary <= 3;
