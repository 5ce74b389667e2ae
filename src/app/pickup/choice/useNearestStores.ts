import { LatestOnly } from '@zq-bc/ports';
import { useEffect, useEffectEvent, useState } from 'react';
import { Container } from '~/app/core/container';
import type { QueryVariables, RequestFailure } from '~/app/core/graphql';
import { useRetryOnReturn } from '~/app/core/query';
import type { BuyAndPickUpNearestStores } from '../PickUpStore';
import { useSearchItems } from './ownProducts';
import { StoreProvider } from './StoreProvider';

interface Answer {
  /** What it was asked with. */
  key?: string;
  nearestStores?: BuyAndPickUpNearestStores;
  error?: RequestFailure;
}

/** The stores near a place that can hand the cart out, looked for anew when either is another. */
export function useNearestStores(location?: QueryVariables<'nearest-stores'>['location']) {
  const products = useSearchItems();
  const key = location && JSON.stringify([location, products]);
  const [last] = useState(() => new LatestOnly());
  const [answer, setAnswer] = useState<Answer>({});
  async function search(): Promise<void> {
    const isLast = last.begin();
    setAnswer({});
    if (!location) return;
    await Container.get(StoreProvider).getNearestStores(
      location,
      products,
      ({ nearestStores }) => isLast() && setAnswer({ key, nearestStores }),
      error => isLast() && setAnswer({ key, error }),
    );
  }
  const start = useEffectEvent(search);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another key is another question
  useEffect(() => void start(), [key]);
  const { nearestStores, error } = answer.key === key ? answer : {};
  useRetryOnReturn(error !== undefined && !error.isRefusal && search);
  return { nearestStores, error, loading: Boolean(key) && !nearestStores && !error, search };
}
