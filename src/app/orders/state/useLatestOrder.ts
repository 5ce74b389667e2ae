import { useState } from 'react';
import { LiveQuery, useOnReturn } from '~/app/core/query';
import { useContainer } from '~/app/core/StateContainer';
import { orderNumber } from '../detail/orderNumber';
import type { Order, SellerOrder } from './Order';

/** An order as it stands by now: asked for each time the customer comes back, such as from paying at their bank. */
export function useLatestOrder(placed: SellerOrder): { order: Order; refetch: () => Promise<unknown> } {
  const [question] = useState(() => new LiveQuery('order-v2', { fetchPolicy: 'no-cache', keepsLast: true }));
  const latest = useContainer(question, ({ data }) => data?.orderV2);
  const refetch = () => question.ask(orderNumber(placed));
  useOnReturn(refetch);
  return { order: latest ?? { childrenOrder: null, ...placed }, refetch };
}
