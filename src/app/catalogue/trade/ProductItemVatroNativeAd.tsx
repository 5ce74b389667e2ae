import { use } from 'react';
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
    {ad => <AdvertisedCard ad={ad} card={card} />}
  </NativeAd>
);

function AdvertisedCard({ ad, card }: { ad: SponsoredProductAd; card: SponsoredCardProps }) {
  const reportClick = use(AdClick);
  const product = useAdvertisedProduct(ad);
  if (product === undefined) return <ProductItemShimmer customWidth={card.customItemWidth} />;
  if (!product) return null;
  const openProduct: ProductItemVatroProps['onTap'] = (...tapped) => {
    reportClick();
    card.onTap?.(...tapped);
  };
  return <ProductItemVatro {...card} isSponsored product={product} onTap={openProduct} />;
}
