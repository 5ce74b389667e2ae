import { useColumn } from '@zq-bc/design-system';
import { memo } from 'react';
import { View } from 'react-native';
import { Shimmer } from '~/app/components/shimmer';
import { ANALYTICS_STRINGS, AnalyticsService, PriorityLevelEvent } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { addTestId } from '~/app/core/format';
import { commonStrings } from '~/app/core/texts';
import type { CampaignBanner } from './campaignBanners';
import { RichBanner, RichCarousel } from './RichCarousel';

interface BuyBannersProps {
  banners?: readonly CampaignBanner[];
  loading?: boolean;
  /** How analytics calls the page: the home's buy area, or a category's list. */
  pageSource: 'compra' | 'categorias';
  onBannerTap?: (campaignId: string | number, gaId?: string | null) => void;
}

/** Campaign banners as wide as the page, with a dot for each. */
export const BuyBanners = memo(function BuyBanners({
  banners,
  loading = false,
  pageSource,
  onBannerTap,
}: BuyBannersProps) {
  const screen = useColumn();
  const width = screen.width - 32;
  const height = (176 * width) / 328;
  const { BANNER_CLICK, CATEGORY } = ANALYTICS_STRINGS.BUY;

  function open({ campaignId, gaId, title }: CampaignBanner, position: number) {
    const analytics = Container.get(AnalyticsService);
    analytics.sendEvent(pageSource === 'compra' ? BANNER_CLICK : CATEGORY.BANNER_CLICK, { id: gaId });
    const content = {
      screenName: `/${pageSource}`,
      item_id: gaId,
      item_name: title,
      creative_name: 'banner-carrossel-buy',
      creative_slot: `slot-${position}`,
    };
    analytics.sendEvent('select_content', content, PriorityLevelEvent.LEVEL_4);
    onBannerTap?.(campaignId, gaId);
  }

  if (loading) {
    return (
      <Shimmer style={{ padding: 16 }}>
        <Shimmer.Box height={height} />
      </Shimmer>
    );
  }
  if (!banners?.length) return null;
  return (
    <RichCarousel itemWidth={width + 8} itemHeight={height}>
      {banners.map((banner, position) => (
        <View key={`${banner.campaignId} ${banner.image}`} style={{ marginHorizontal: 4 }}>
          <RichBanner
            {...{ width, height, banner }}
            accessibilityLabel={banner.title}
            onPress={() => open(banner, position)}
            {...addTestId(commonStrings.automationTestId.newHomePage.banners.richBanners)}
          />
        </View>
      ))}
    </RichCarousel>
  );
});
