import { useState } from 'react';
import { isSellable } from '~/app/catalogue/shared';
import { useContainer } from '~/app/core/StateContainer';
import { hasBenefitList } from '../benefit/benefitOffers';
import type { ProductDetail } from '../ProductDetail';
import type { ProductDetailStore } from '../page/ProductDetailStore';
import type { IDynamicPriceOptionsContent } from '../price/dynamicPriceOptions';
import { useDynamicPriceOptions } from '../price/useDynamicPriceOptions';
import { useIsSubscribable } from './SubscriptionOffer';

/** The ways to buy that this product has for this customer, in the order in which the page shows them. */
export function useBuyOptions(store: ProductDetailStore, product: ProductDetail) {
  const { data } = useDynamicPriceOptions();
  const hasBenefits = useContainer(store, ({ benefit }) => hasBenefitList(product, benefit));
  // Cards that aren't known yet may bring a list of benefits, which would move what stands below it.
  const isLoading = useContainer(store, ({ benefit }) => benefit.loading);
  const [isWaiting, setWaiting] = useState(isLoading);
  if (isWaiting && !isLoading) setWaiting(false);
  const isSubscribable = useIsSubscribable(product);
  const isInStock = isSellable(product);
  const isOffered: Record<IDynamicPriceOptionsContent, boolean> = {
    PBM: Boolean(product.pbm),
    BENVIRA: hasBenefits && isInStock && !product.pbm?.isApplied,
    NOBENEFITS: !product.pbm && (!hasBenefits || !isInStock),
    SUBSCRIPTION: isSubscribable,
    LMPM: isInStock && Boolean(product.lmpm),
  };
  const options = data.filter(({ type }) => isOffered[type]);
  return isWaiting ? options.slice(0, 1) : options;
}
