import { useEffect, useEffectEvent } from 'react';
import { useQuery } from '~/app/core/query';
import { code, record } from '~/platform/readers';
import type { Product } from '../Product';

/** The fields of an ad that names a product. */
export interface SponsoredProductAd {
  sku: string;
}
export const sponsoredProductAd = record<SponsoredProductAd>({ sku: code });

const options = { fetchPolicy: 'network-only', keepsLast: true, isQuiet: true } as const;

/**
 * The product that an ad names, at the region's prices: absent while it loads, null when there is none. `onFound` hears
 * once which it is.
 */
export function useAdvertisedProduct(
  { sku }: SponsoredProductAd,
  onFound: (product: Product | null) => void,
): Product | null | undefined {
  const wanted = Number(sku);
  const { data, loading, error } = useQuery('list-combo-products', { skus: [wanted] }, options);
  const found = data?.listComboProducts.find(product => product.sku === wanted);
  // The product stays while it gets another region's price.
  const product = error ? null : (found ?? (loading ? undefined : null));
  const outcome = product ? product.sku : product;
  const report = useEffectEvent(() => {
    if (product !== undefined) onFound(product);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each outcome is told once
  useEffect(() => report(), [outcome]);
  return product;
}
