import { use } from 'react';
import { type AdCallbacks, AdClick, NativeAd } from '~/app/components/native-ad';
import type { AdRequest } from '~/platform/ads';
import { ProductItemVatro, type ProductItemVatroProps } from '../product-card';
import { LoadingProduct, ProductItemNativeAdContent } from './sponsoredCardStyled';
import { type SponsoredProductAd, sponsoredProductAd, useAdvertisedProduct } from './useAdvertisedProduct';

export type SponsoredCardProps = Omit<ProductItemVatroProps, 'product'>;

interface ProductItemVatroNativeAdProps extends AdCallbacks<SponsoredProductAd> {
  request: AdRequest;
  card: SponsoredCardProps;
}

/** A product card whose product the ad server chooses. It counts as loaded once that product is known. */
export const ProductItemVatroNativeAd = ({
  request,
  card,
  onAdLoaded,
  ...callbacks
}: ProductItemVatroNativeAdProps) => (
  <NativeAd {...request} {...callbacks} fields={sponsoredProductAd}>
    {ad => <AdvertisedCard {...{ ad, card, onAdLoaded }} onAdFailedToLoad={callbacks.onAdFailedToLoad} />}
  </NativeAd>
);

interface AdvertisedCardProps extends Omit<AdCallbacks<SponsoredProductAd>, 'onAdCustomClick'> {
  ad: SponsoredProductAd;
  card: SponsoredCardProps;
}

function AdvertisedCard({ ad, card, onAdLoaded, onAdFailedToLoad }: AdvertisedCardProps) {
  const reportClick = use(AdClick);
  const product = useAdvertisedProduct(ad, found => {
    if (found) onAdLoaded?.(ad);
    else onAdFailedToLoad?.(new Error(`No product ${ad.sku}`));
  });
  if (product === undefined) {
    return (
      <ProductItemNativeAdContent>
        <LoadingProduct />
      </ProductItemNativeAdContent>
    );
  }
  if (!product) return null;
  const openProduct: ProductItemVatroProps['onTap'] = (...tapped) => {
    reportClick();
    card.onTap?.(...tapped);
  };
  return <ProductItemVatro {...card} isSponsored product={product} onTap={openProduct} />;
}
