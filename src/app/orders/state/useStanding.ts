import { toPhoneTime, useIsPast } from '@zq-bc/ports';
import { useContainer } from '~/app/core/StateContainer';
import type { Order } from './Order';
import { OrderProvider } from './OrderProvider';
import { deadlineOf, type OrderStanding, standingOf } from './standingOf';

/** How an order stands; told anew when its cancellation begins or ends, and when it can't be paid any more. */
export function useStanding(order: Order): OrderStanding {
  const cancellation = useContainer(OrderProvider, ({ cancellations }) => cancellations[order.idString]);
  const deadline = deadlineOf(order);
  const isLate = useIsPast(deadline ? toPhoneTime(deadline).getTime() : Number.NaN);
  return standingOf(order, { isLate, cancellation });
}
