import { useColumn } from '@zq-bc/design-system';
import { memo } from 'react';
import { View } from 'react-native';
import { Shimmer } from '~/app/components/shimmer';
import { addTestId } from '~/app/core/format';
import { commonStrings } from '~/app/core/texts';
import { componentEvents } from '../componentEvents';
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

  const open = (banner: CampaignBanner, position: number) => {
    componentEvents.campaignOpened(banner, position, pageSource);
    onBannerTap?.(banner.campaignId, banner.gaId);
  };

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
