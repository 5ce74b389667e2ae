import { use, useEffect, useEffectEvent } from 'react';
import { type AdCallbacks, AdClick, NativeAd } from '~/app/components/native-ad';
import type { AdRequest } from '~/platform/ads';
import { ProductItemShimmer, ProductItemVatro, type ProductItemVatroProps } from '../product-card';
import { type SponsoredProductAd, useAdvertisedProduct } from './useAdvertisedProduct';

export type SponsoredCardProps = Omit<ProductItemVatroProps, 'product'>;

interface ProductItemVatroNativeAdProps extends AdCallbacks<SponsoredProductAd> {
  request: AdRequest;
  card: SponsoredCardProps;
}

/** A product card whose product the ad server chooses. */
export const ProductItemVatroNativeAd = ({ request, card, ...callbacks }: ProductItemVatroNativeAdProps) => (
  <NativeAd {...request} {...callbacks}>
    {ad => <AdvertisedCard ad={ad} card={card} onMissing={callbacks.onAdFailedToLoad} />}
  </NativeAd>
);

interface AdvertisedCardProps {
  ad: SponsoredProductAd;
  card: SponsoredCardProps;
  /** The ad names a product that can't be had. */
  onMissing: AdCallbacks<SponsoredProductAd>['onAdFailedToLoad'];
}

function AdvertisedCard({ ad, card, onMissing }: AdvertisedCardProps) {
  const reportClick = use(AdClick);
  const product = useAdvertisedProduct(ad);
  const reportMissing = useEffectEvent(() => onMissing?.(new Error(`No product ${ad.sku}`)));
  useEffect(() => {
    if (product === null) reportMissing();
  }, [product]);
  if (product === undefined) return <ProductItemShimmer customWidth={card.customItemWidth} />;
  if (!product) return null;
  const openProduct: ProductItemVatroProps['onTap'] = (...tapped) => {
    reportClick();
    card.onTap?.(...tapped);
  };
  return <ProductItemVatro {...card} isSponsored product={product} onTap={openProduct} />;
}
