import { useEffect, useEffectEvent, useState } from 'react';
import { queryLoosely } from '~/app/core/graphql';
import type { OrderProduct } from '../state/Order';

async function findSubscriptionsWith(products: readonly OrderProduct[]): Promise<string[]> {
  const skus = new Set(products.map(({ sku }) => sku));
  const list = await queryLoosely('list-subscription', undefined, { fetchPolicy: 'network-only' });
  const all = await Promise.all(
    (list?.listSubscriptions ?? []).map(({ subscriptionId }) =>
      queryLoosely('subscription-details', { subscriptionId }, { fetchPolicy: 'network-only' }),
    ),
  );
  return all
    .map(answer => answer?.subscriptionDetails)
    .filter(details => details?.products.some(({ productId }) => skus.has(productId)))
    .map(details => details?.subscriptionName ?? '');
}

/** Names of the customer's subscriptions that bring one of these products. They go on when an order is cancelled. */
export function useSubscriptionsWith(products: readonly OrderProduct[]): readonly string[] {
  const [names, setNames] = useState<readonly string[]>([]);
  const load = useEffectEvent(async () => setNames(await findSubscriptionsWith(products)));
  useEffect(() => void load(), []);
  return names;
}
