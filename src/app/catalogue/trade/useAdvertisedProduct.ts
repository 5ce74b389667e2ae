import { useEffect, useEffectEvent } from 'react';
import { useQuestion } from '~/app/core/question';
import type { Product } from '../Product';

/** The fields of an ad that names a product. */
export interface SponsoredProductAd {
  sku: string;
}

/** The product that an ad names: absent while it loads, null when there is none. `onFound` hears which it is. */
export function useAdvertisedProduct(
  { sku }: SponsoredProductAd,
  onFound: (product: Product | null) => void,
): Product | null | undefined {
  const skus = [Number.parseInt(sku, 10)];
  const { data, loading } = useQuestion('list-combo-products', { skus }, { fetchPolicy: 'network-only' });
  const product = loading ? undefined : (data?.listComboProducts[0] ?? null);
  const report = useEffectEvent(onFound);
  useEffect(() => {
    if (product !== undefined) report(product);
  }, [product]);
  return product;
}
