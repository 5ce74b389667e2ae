import { useEffect, useState } from 'react';
import { Container } from '~/app/core/container';
import type { Product } from '../Product';
import { ProductProvider } from '../ProductProvider';

/** The fields of an ad that names a product. */
export interface SponsoredProductAd {
  sku: string;
}

/** The product that an ad names: absent while it loads, null when there is none. */
export function useAdvertisedProduct({ sku }: SponsoredProductAd): Product | null | undefined {
  const [found, setFound] = useState<{ sku: string; product: Product | null }>();
  useEffect(() => {
    let current = true;
    void Container.get(ProductProvider)
      .getProducts([Number.parseInt(sku, 10)])
      .then(([product = null]) => current && setFound({ sku, product }));
    return () => {
      current = false;
    };
  }, [sku]);
  return found?.sku === sku ? found.product : undefined;
}
