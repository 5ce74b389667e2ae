import { FlashList } from '@shopify/flash-list';
import { useEffect } from 'react';
import { Linking, Platform, View } from 'react-native';
import type { Product } from '~/app/catalogue';
import {
  ProductItemShimmer,
  ProductItemVatro,
  stringTitleFrequentlyBuyCarousel,
  useCardColumns,
} from '~/app/catalogue/shared';
import { AssetImage } from '~/app/components/asset-image';
import { Loading } from '~/app/components/loading';
import { Placeholder } from '~/app/components/placeholder';
import { Shimmer } from '~/app/components/shimmer';
import { Body2, H2 } from '~/app/components/typography';
import { ANALYTICS_STRINGS } from '~/app/core/analytics';
import type { Campaign } from '~/app/core/campaign';
import { BannerMinhaFarmacia } from '~/app/core/campaign/bridge';
import { Container } from '~/app/core/container';
import { captureException } from '~/app/core/logging';
import { Navigation } from '~/app/core/navigation';
import { useRetryOnReturn } from '~/app/core/query';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { FrequentlyBuyProvider } from './FrequentlyBuyProvider';
import { frequentlyBuyEvents } from './frequentlyBuyEvents';

function open(product: Product, index = 0): void {
  const { sku, skuString } = product;
  Navigation.showModal('ProductDetailPage', { sku, skuString });
  frequentlyBuyEvents.opened(product, index);
}

/** Everything that the customer buys often, to be bought again. */
export function FrequentlyBuyPage() {
  const { isLoading, hasFailed, productsList, vucCode, isLoadingFetchMoreProducts } = useContainer(
    FrequentlyBuyProvider,
    state => state,
  );
  const list = Container.get(FrequentlyBuyProvider);
  useEffect(() => {
    void list.listProducts();
    frequentlyBuyEvents.pageOpened();
    return () => list.resetState();
  }, [list]);
  useRetryOnReturn(hasFailed && list.listProducts);
  const columns = useCardColumns();
  if (isLoading) return <ShimmerFrequentlyBuy />;
  if (hasFailed && productsList.length === 0) {
    return <Placeholder type={Placeholder.Type.Generic} onTap={list.listProducts} />;
  }
  if (!vucCode || productsList.length === 0) return <NoPurchaseMessage />;
  return (
    <Page>
      <FlashList<Product>
        numColumns={columns}
        data={productsList}
        keyExtractor={({ sku }) => String(sku)}
        ListHeaderComponent={<ListHead vucCode={vucCode} />}
        ListFooterComponent={<Footer>{isLoadingFetchMoreProducts && <Loading />}</Footer>}
        contentContainerStyle={{ paddingHorizontal: 10, paddingBottom: 100 }}
        onEndReached={() => void list.fetchMoreProducts()}
        onEndReachedThreshold={Platform.OS === 'ios' ? 0 : 1}
        renderItem={({ item, index }) => (
          <View style={{ flex: 1, padding: 4 }}>
            <ProductItemVatro
              shadow
              expanded
              hasProductMargin
              customItemWidth="100%"
              product={item}
              index={index}
              screenName={ANALYTICS_STRINGS.FREQUENTLY_BUY.SCREEN_NAME}
              onTap={open}
            />
          </View>
        )}
      />
    </Page>
  );
}

function openCampaign(campaign: Campaign): void {
  frequentlyBuyEvents.campaignOpened(campaign);
  const { redirectUrl } = campaign.data;
  if (redirectUrl) Linking.openURL(redirectUrl).catch(captureException);
}

const ListHead = ({ vucCode }: { vucCode: string }) => (
  <View style={{ alignItems: 'center' }}>
    <BannerMinhaFarmacia
      key={vucCode}
      userId={vucCode}
      onAppear={frequentlyBuyEvents.campaignSeen}
      onTap={openCampaign}
    />
    <H2 style={{ alignSelf: 'stretch', paddingHorizontal: 6, paddingVertical: 12 }}>
      {stringTitleFrequentlyBuyCarousel()}
    </H2>
  </View>
);

const NoPurchaseMessage = () => (
  <Centre>
    <AssetImage value="image.frequentlyBuy.frequentlyBuyNoPurchase" height={164} />
    <Body2 center style={{ maxWidth: 313 }}>
      {Localized.strings.components.cardFrequentlyBuy.noPurchaseMessage}
    </Body2>
  </Centre>
);

const ShimmerFrequentlyBuy = () => (
  <Page>
    <Shimmer style={{ padding: 16 }}>
      <Shimmer.Text height={20} minWidth={80} maxWidth={200} />
    </Shimmer>
    <View style={{ flexDirection: 'row', paddingHorizontal: 12 }}>
      <ProductItemShimmer customWidth="50%" />
      <ProductItemShimmer customWidth="50%" />
    </View>
  </Page>
);

const Page = styled(View)(({ color }) => ({ flex: 1, backgroundColor: color.white }));
const Footer = styled(View)({ minHeight: 40, alignItems: 'center', justifyContent: 'center' });
const Centre = styled(Page)({ alignItems: 'center', justifyContent: 'center', gap: 24, padding: 24 });
