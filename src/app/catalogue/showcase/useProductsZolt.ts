import { useState } from 'react';
import { useQuery } from '~/app/core/query';

interface Known {
  asked: ReadonlySet<number>;
  earning: readonly number[];
}

/** Which of the products earn more loyalty points. Each is asked about once, so a page more costs one page. */
export function useProductsZolt(skus: readonly number[]): readonly number[] {
  const [known, setKnown] = useState<Known>({ asked: new Set(), earning: [] });
  const unknown = skus.filter(sku => !known.asked.has(sku));
  // biome-ignore lint/plugin: a failure leaves them unmarked
  const { data } = useQuery(
    'get-zolt-tag-product',
    unknown.length > 0 ? { skus: unknown.map(String) } : null,
    { fetchPolicy: 'network-only' },
  );
  if (data && unknown.length > 0) {
    setKnown({
      asked: new Set([...known.asked, ...unknown]),
      earning: [...known.earning, ...(data.verifyZoltTagProduct ?? [])],
    });
  }
  return known.earning;
}
