import { dataOf, query } from '~/app/core/graphql';
import { useAsyncData } from '~/app/core/query';
import type { OrderProduct } from '../state/Order';

const options = { fetchPolicy: 'network-only' } as const;

async function findSubscriptionsWith(products: readonly OrderProduct[]): Promise<string[]> {
  const skus = new Set(products.map(({ sku }) => sku));
  const { listSubscriptions } = dataOf(await query('list-subscription', undefined, options));
  const all = await Promise.all(
    (listSubscriptions ?? []).map(async ({ subscriptionId }) =>
      dataOf(await query('subscription-details', { subscriptionId }, options)),
    ),
  );
  return all
    .map(({ subscriptionDetails }) => subscriptionDetails)
    .filter(details => details?.products.some(({ productId }) => skus.has(productId)))
    .map(details => details?.subscriptionName ?? '');
}

/**
 * Names of the customer's subscriptions that bring one of these products. They go on when an order is cancelled. `null`
 * when they can't be asked for.
 */
export const useSubscriptionsWith = (products: readonly OrderProduct[]) =>
  useAsyncData(() => findSubscriptionsWith(products).catch(() => null));
