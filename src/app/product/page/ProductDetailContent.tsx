import { useEffect, useLayoutEffect, useState } from 'react';
import { Platform, View } from 'react-native';
import { Freightmeter } from '~/app/benefits/shared';
import { SponsoredProductPDP } from '~/app/catalogue/shared';
import { VSeparator } from '~/app/components/layout';
import { LazyScrollView, LazySection } from '~/app/components/lazy-section';
import { sellerIsZQ } from '~/app/core/address';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { isOn } from '~/app/core/remote-config';
import { useContainer } from '~/app/core/StateContainer';
import { LocalDataSource } from '~/app/core/storage';
import { BuyBoxScroll } from '../buy-box/BuyButtonPlace';
import { ProductDetailFooter } from '../buy-box/ProductDetailFooter';
import { ExchangeReturnConditionsCard } from '../description/ExchangeReturnConditionsCard';
import { ProductDescriptionCard } from '../description/ProductDescriptionCard';
import { ProductDetailDisclaimer } from '../description/ProductDetailDisclaimer';
import { ProductDetailHeader } from '../header/ProductDetailHeader';
import { picturesOf, type Rect } from '../header/ProductGallery';
import { CountDownTimerPdp } from '../offer/CountDownTimerPdp';
import { ProductZivo } from '../offer/ProductZivo';
import { isForSale, type ProductDetail } from '../ProductDetail';
import { PriceOptionsProvider } from '../price/PriceOptionsProvider';
import { RatingsCard } from '../ratings/RatingsCard';
import { useStanding } from '../region';
import { handleRelatedProductTap } from '../related/handleRelatedProductTap';
import { RelatedProducts } from '../related/RelatedProducts';
import { ProductShippingOptions } from '../shipping/ProductShippingOptions';
import { ProductImageZoomModal } from '../zoom/ProductImageZoomModal';
import type { ProductDetailStore } from './ProductDetailStore';
import { ProductScroll } from './ProductScroll';
import { Purchase } from './Purchase';

/** Medicines by prescription aren't rated in public. */
const invalidTarja = [2, 3, 4];
const FOOTER_ROOM = 160;
/** About how high they are together. */
const LINKS_AND_RATINGS = 440;

/** Else browsers scroll the whole page towards the footer that waits below it. */
const endsAtEdge = Platform.select({ web: { overflow: 'clip' as 'hidden' } });

const openOffer = (zivoCode: string) =>
  Navigation.push('SearchResultsPage', {
    zivoCode,
    hasSimpleHeader: true,
    hidePrice: true,
    disableProductTap: true,
    hideSearchBar: true,
  });

function useAttributionId(): string | undefined {
  const [id, setId] = useState<string>();
  useEffect(() => {
    void Container.get(LocalDataSource)
      .get<string>('appsFlyerUID')
      .then(found => setId(found ?? undefined));
  }, []);
  return id;
}

interface ProductDetailContentProps {
  store: ProductDetailStore;
  product: ProductDetail;
}

/** All that the page tells of its product, and the ways to buy it. */
export function ProductDetailContent({ store, product }: ProductDetailContentProps) {
  const { expiration, zivoCode } = store.params;
  const isVisible = useContainer(store, state => state.isVisible);
  const quantity = useContainer(store, state => state.qtdCart);
  const isNew = useContainer(PriceOptionsProvider, state => state.enableNewPriceOption);
  const [scroll] = useState(() => new ProductScroll(() => store.state.product));
  const { showFooter, isFooterNeeded, hasScrolled } = useContainer(scroll, state => state);
  useLayoutEffect(scroll.handleLayout, []);
  const [zoomed, setZoomed] = useState<{ rect: Rect; index: number }>();
  const standing = useStanding(product);
  const af_id = useAttributionId();

  const { id: sellerId, name: sellerName } = product.seller ?? {};
  const hasShipping = !isOn('disable_zip_code_check_pdp');
  const isSold = standing === 'available' && isForSale(product);
  return (
    <View ref={scroll.frame} style={{ flex: 1, ...endsAtEdge }} onLayout={scroll.handleLayout}>
      <Freightmeter />
      <LazyScrollView
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        contentContainerStyle={{ paddingBottom: isSold ? FOOTER_ROOM : 0 }}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => scroll.handleScroll(nativeEvent.contentOffset.y, product.categoria)}
      >
        <View ref={scroll.head} onLayout={scroll.handleLayout}>
          <ProductDetailHeader
            product={product}
            screenName="/produto"
            showImageZoomModal={(rect, index) => setZoomed({ rect, index })}
            onSellerCardTap={() => Navigation.pushSimple('SellerInfoBottomSheet', { sellerId, sellerName })}
            isSold={isSold}
            showWarnMe={standing === 'unavailable'}
          />
          <CountDownTimerPdp expiration={expiration} />
          {zivoCode && (
            <ProductZivo zivoCode={zivoCode} onGRMTap={openOffer} onActivated={store.productQuery} />
          )}
        </View>
        <View ref={scroll.buyBox} onLayout={scroll.handleLayout}>
          <BuyBoxScroll value={scroll}>
            <Purchase {...{ store, product, standing }} />
          </BuyBoxScroll>
        </View>
        {hasShipping && isSold && (
          <>
            <VSeparator small />
            <ProductShippingOptions product={product} quantity={quantity} isVisible={isVisible} />
          </>
        )}
        <VSeparator small />
        <ProductDescriptionCard product={product} isVisible={isVisible} af_id={af_id} />
        <VSeparator small />
        <LazySection height={LINKS_AND_RATINGS}>
          <ExchangeReturnConditionsCard />
          <VSeparator small />
          <RatingsCard product={product} invalidTarja={invalidTarja} isVisible={isVisible} />
        </LazySection>
        <RelatedProducts product={product} onResult={scroll.handleRelatedProductResult} />
        <SponsoredProductPDP
          sku={product.sku}
          screenName="/produto"
          onProductTap={(related, index = 0) =>
            handleRelatedProductTap(related, index, 'produtos_patrocinado')
          }
        />
        <ProductDetailDisclaimer marketplaceDisclaimer={Boolean(sellerId) && !sellerIsZQ(sellerId)} />
      </LazyScrollView>
      {isSold && (showFooter || !isNew) && (
        <ProductDetailFooter
          store={store}
          product={product}
          isVisible={isFooterNeeded || !isNew}
          slides={hasScrolled}
        />
      )}
      {zoomed && (
        <ProductImageZoomModal
          images={picturesOf(product)}
          initialIndex={zoomed.index}
          initialPos={zoomed.rect}
          onDismiss={() => setZoomed(undefined)}
        />
      )}
    </View>
  );
}
