import { useEffect, useEffectEvent, useState } from 'react';
import { Container } from '~/app/core/container';
import type { Product } from '../Product';
import { ProductProvider } from '../ProductProvider';

/** The fields of an ad that names a product. */
export interface SponsoredProductAd {
  sku: string;
}

/** The product that an ad names: absent while it loads, null when there is none. `onFound` hears which it is. */
export function useAdvertisedProduct(
  { sku }: SponsoredProductAd,
  onFound: (product: Product | null) => void,
): Product | null | undefined {
  const [found, setFound] = useState<{ sku: string; product: Product | null }>();
  const settle = useEffectEvent((product: Product | null) => {
    setFound({ sku, product });
    onFound(product);
  });
  useEffect(() => {
    let current = true;
    void Container.get(ProductProvider)
      .getProducts([Number.parseInt(sku, 10)])
      .then(([product = null]) => current && settle(product));
    return () => {
      current = false;
    };
  }, [sku]);
  return found?.sku === sku ? found.product : undefined;
}
