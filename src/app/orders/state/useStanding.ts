import { useEffect, useState } from 'react';
import { backendNow } from '~/app/core/graphql';
import { useContainer } from '~/app/core/StateContainer';
import type { Order } from './Order';
import { OrderProvider } from './OrderProvider';
import { deadlineOf, type OrderStanding, standingOf } from './standingOf';

/** How an order stands; told anew when its cancellation begins or ends, and when it can't be paid any more. */
export function useStanding(order: Order): OrderStanding {
  const cancellation = useContainer(OrderProvider, ({ cancellations }) => cancellations[order.idString]);
  const [now, setNow] = useState(backendNow);
  const deadline = deadlineOf(order);
  useEffect(() => {
    if (!deadline) return;
    const end = Date.parse(deadline);
    // Timers may end a moment too soon.
    const timer = setTimeout(() => setNow(Math.max(end, backendNow())), Math.max(0, end - backendNow()));
    return () => clearTimeout(timer);
  }, [deadline]);
  return standingOf(order, { now, cancellation });
}
