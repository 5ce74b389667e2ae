import { useEffect, useState } from 'react';
import { useCartLines } from '~/app/components/header';
import { Container } from '~/app/core/container';
import type { QueryData } from '~/app/core/graphql';
import { LiveQuery } from '~/app/core/query';
import { useContainer } from '~/app/core/StateContainer';
import { UserProvider } from '~/app/core/session';

type CollectionProgress = QueryData<'check-progress-to-get-discount'>['checkProgressToGetDiscount'];

/** How far the cart is on the way to the collection's discount. It is asked again whenever the cart's size changes. */
export function useCollectionProgress(collectionId: number): CollectionProgress | undefined {
  const [progress] = useState(
    () => new LiveQuery('check-progress-to-get-discount', { fetchPolicy: 'network-only', keepsLast: true }),
  );
  const size = useCartLines()?.reduce((sum, { qty }) => sum + qty, 0) ?? 0;

  // biome-ignore lint/correctness/useExhaustiveDependencies: another size is another question
  useEffect(() => {
    void progress.ask(() => {
      const { cartToken } = Container.get(UserProvider).getTokenData() ?? {};
      return { collectionId, cartToken };
    });
  }, [progress, collectionId, size]);
  return useContainer(progress, ({ data }) => data?.checkProgressToGetDiscount);
}
