import { HorizontalCarousel, TradeProvider } from '~/app/catalogue/shared';
import { type CampaignBanner, openCampaign, RichBanner } from '~/app/components/campaign-banners';
import { Shimmer } from '~/app/components/shimmer';
import { ANALYTICS_STRINGS, AnalyticsService, PriorityLevelEvent } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { useAsyncData } from '~/app/core/query';
import { Localized } from '~/app/core/texts';

const screenName = '/compra';

const toPromotion = ({ campaignId, title }: CampaignBanner, position: number) => ({
  item_id: campaignId,
  item_name: title,
  creative_name: 'banner-carrossel-buy',
  creative_slot: `slot-${position}`,
});

async function findBanners(): Promise<readonly CampaignBanner[]> {
  const found = await Container.get(TradeProvider).listBanner();
  const params = { screenName, promotions: found.map(toPromotion) };
  if (found.length > 0)
    Container.get(AnalyticsService).sendEvent('view_item_list', params, PriorityLevelEvent.LEVEL_5);
  return found;
}

/** The back end's campaign banners, in a row under a title. */
export function BannerRetaguardaTC() {
  const banners = useAsyncData(findBanners);

  function open(banner: CampaignBanner, position: number) {
    const analytics = Container.get(AnalyticsService);
    analytics.sendEvent(ANALYTICS_STRINGS.BUY.BANNER_CLICK, { id: banner.campaignId });
    openCampaign(banner.campaignId);
    const params = { screenName, promotions: [toPromotion(banner, position)] };
    analytics.sendEvent('select_content', params, PriorityLevelEvent.LEVEL_4);
  }
  return <BuyBannersFallbackComponent banners={banners} loading={!banners} onBannerTap={open} />;
}

interface TitledBannersProps {
  banners?: readonly CampaignBanner[];
  loading: boolean;
  onBannerTap: (banner: CampaignBanner, position: number) => void;
}

export function BuyBannersFallbackComponent({ banners, loading, onBannerTap }: TitledBannersProps) {
  if (loading) {
    return (
      <Shimmer style={{ flexDirection: 'row', gap: 8, overflow: 'hidden', padding: 16, paddingTop: 52 }}>
        <Shimmer.Box width={300} height={200} />
        <Shimmer.Box width={300} height={200} />
      </Shimmer>
    );
  }
  return (
    <HorizontalCarousel
      data={banners}
      title={{ text: Localized.strings.showCase.bannerSectionTitle }}
      renderItem={({ item, index }) => (
        <RichBanner
          width={300}
          height={200}
          banner={item}
          accessibilityLabel={item.title}
          onPress={() => onBannerTap(item, index)}
        />
      )}
    />
  );
}
