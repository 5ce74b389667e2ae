import { openAddress } from '@zq-bc/ports';
import { useEffect, useState } from 'react';
import { Platform, View } from 'react-native';
import type { Product } from '~/app/catalogue';
import {
  ProductItemShimmer,
  ProductItemVatro,
  stringTitleFrequentlyBuyCarousel,
  useCardColumns,
} from '~/app/catalogue/shared';
import { AssetImage } from '~/app/components/asset-image';
import { Loading } from '~/app/components/loading';
import { LongList } from '~/app/components/long-list';
import { Placeholder } from '~/app/components/placeholder';
import { Shimmer } from '~/app/components/shimmer';
import { PageStart, usePageStart, useStablePlace } from '~/app/components/stable-place';
import { Body2, H2 } from '~/app/components/typography';
import { ANALYTICS_STRINGS } from '~/app/core/analytics';
import type { Campaign } from '~/app/core/campaign';
import { BannerMinhaFarmacia } from '~/app/core/campaign/bridge';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { useRetryOnReturn } from '~/app/core/query';
import { useContainer } from '~/app/core/StateContainer';
import { useCustomer } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { FrequentlyBuyProvider } from './FrequentlyBuyProvider';
import { frequentlyBuyEvents } from './frequentlyBuyEvents';

function open(product: Product, index = 0): void {
  const { sku, skuString } = product;
  Navigation.showModal('ProductDetailPage', { sku, skuString });
  frequentlyBuyEvents.opened(product, index);
}

/** The campaign kit never says that it has none. */
const CAMPAIGN_PATIENCE = 700;

/** Everything that the customer buys often, to be bought again. */
export function FrequentlyBuyPage() {
  const { isLoading, hasFailed, productsList, isLoadingFetchMoreProducts } = useContainer(
    FrequentlyBuyProvider,
    state => state,
  );
  const list = Container.get(FrequentlyBuyProvider);
  const vucCode = useCustomer()?.vucCode ?? undefined;
  const [campaign, setCampaign] = useState<Campaign>();
  const isStarting = usePageStart(Boolean(campaign), CAMPAIGN_PATIENCE);
  useEffect(() => {
    void list.listProducts();
    frequentlyBuyEvents.pageOpened();
    return () => list.resetState();
  }, [list]);
  useRetryOnReturn(hasFailed && list.listProducts);
  const columns = useCardColumns();
  const isWaiting = isLoading || isStarting;
  if (!isLoading && hasFailed && productsList.length === 0) {
    return <Placeholder type={Placeholder.Type.Generic} onTap={list.listProducts} />;
  }
  if (!isLoading && (!vucCode || productsList.length === 0)) return <NoPurchaseMessage />;
  return (
    <Page>
      <LongList<Product>
        numColumns={columns}
        data={isWaiting ? [] : productsList}
        keyExtractor={({ sku }) => String(sku)}
        ListEmptyComponent={<ShimmerFrequentlyBuy />}
        ListHeaderComponent={
          <PageStart value={isWaiting}>
            <ListHead
              key={vucCode}
              isShown={!isWaiting}
              onCampaign={setCampaign}
              {...{ vucCode, campaign }}
            />
          </PageStart>
        }
        ListFooterComponent={<Footer>{isLoadingFetchMoreProducts && <Loading />}</Footer>}
        contentContainerStyle={{ paddingHorizontal: 10, paddingBottom: 100 }}
        onEndReached={() => !isWaiting && void list.fetchMoreProducts()}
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
  if (redirectUrl) openAddress(redirectUrl);
}

interface ListHeadProps {
  vucCode?: string;
  campaign?: Campaign;
  onCampaign: (campaign: Campaign) => void;
  /** It asks for its campaign before, and comes together with the products. */
  isShown: boolean;
}

function ListHead({ vucCode, campaign, onCampaign, isShown }: ListHeadProps) {
  // One that comes late waits until the customer is back from a product.
  const hasPlace = useStablePlace(Boolean(campaign));
  const seen = isShown && hasPlace ? campaign : undefined;
  useEffect(() => {
    if (seen) frequentlyBuyEvents.campaignSeen(seen);
  }, [seen]);
  return (
    <View style={isShown ? { alignItems: 'center' } : { display: 'none' }}>
      <View style={!hasPlace && { display: 'none' }}>
        <BannerMinhaFarmacia userId={vucCode} onAppear={onCampaign} onTap={openCampaign} />
      </View>
      <H2 style={{ alignSelf: 'stretch', paddingHorizontal: 6, paddingVertical: 12 }}>
        {stringTitleFrequentlyBuyCarousel()}
      </H2>
    </View>
  );
}

const NoPurchaseMessage = () => (
  <Centre>
    <AssetImage value="image.frequentlyBuy.frequentlyBuyNoPurchase" height={164} />
    <Body2 center style={{ maxWidth: 313 }}>
      {Localized.strings.components.cardFrequentlyBuy.noPurchaseMessage}
    </Body2>
  </Centre>
);

const ShimmerFrequentlyBuy = () => (
  <View>
    <Shimmer style={{ paddingVertical: 16, paddingHorizontal: 6 }}>
      <Shimmer.Text height={20} minWidth={80} maxWidth={200} />
    </Shimmer>
    <View style={{ flexDirection: 'row' }}>
      <ProductItemShimmer customWidth="50%" />
      <ProductItemShimmer customWidth="50%" />
    </View>
  </View>
);

const Page = styled(View)(({ color }) => ({ flex: 1, backgroundColor: color.white }));
const Footer = styled(View)({ minHeight: 40, alignItems: 'center', justifyContent: 'center' });
const Centre = styled(Page)({ alignItems: 'center', justifyContent: 'center', gap: 24, padding: 24 });
