import { useEffect, useState } from 'react';
import { useCartLines } from '~/app/components/header';
import { Container } from '~/app/core/container';
import { UserProvider } from '~/app/core/session';
import { type CollectionProgress, CollectionProvider } from './CollectionProvider';

/** How far the cart is on the way to the collection's discount. It is asked again whenever the cart's size changes. */
export function useCollectionProgress(collectionId: number): CollectionProgress | null {
  const [progress, setProgress] = useState<CollectionProgress | null>(null);
  const size = useCartLines()?.reduce((sum, { qty }) => sum + qty, 0) ?? 0;

  // biome-ignore lint/correctness/useExhaustiveDependencies: another size is another question
  useEffect(() => {
    let current = true;
    const { cartToken } = Container.get(UserProvider).getTokenData() ?? {};
    Container.get(CollectionProvider)
      .checkProgressToGetDiscount(collectionId, cartToken)
      .then(
        answer => current && setProgress(answer),
        // What was known stays on show.
        () => {},
      );
    return () => {
      current = false;
    };
  }, [collectionId, size]);
  return progress;
}
