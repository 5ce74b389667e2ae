import { useEffect, useState } from 'react';
import { query } from '~/app/core/graphql';

/** Which of the products earn more loyalty points. While a longer list is asked about, the last answer holds. */
export function useProductsZolt(skus: readonly number[]): readonly number[] {
  const [tagged, setTagged] = useState<readonly number[]>([]);
  const asked = skus.join();
  useEffect(() => {
    if (!asked) return;
    let current = true;
    void query('get-zolt-tag-product', { skus: asked.split(',') }, { fetchPolicy: 'network-only' }).then(
      answer => current && answer && setTagged(answer.verifyZoltTagProduct),
    );
    return () => {
      current = false;
    };
  }, [asked]);
  return tagged;
}
