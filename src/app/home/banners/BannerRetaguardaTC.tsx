/*
 * Loads the campaign banners, reports them to analytics and shows them in a titled carousel, with
 * a shimmer in the meantime. BannerRetaguardaTC fetches and handles taps, while
 * BuyBannersFallbackComponent only draws what its props give it and can serve another source.
 */
import { HorizontalCarousel, TradeProvider } from '~/app/catalogue/shared';
import { type CampaignBanner, openCampaign, RichBanner } from '~/app/components/campaign-banners';
import { Shimmer } from '~/app/components/shimmer';
import { Container } from '~/app/core/container';
import { useAsyncData } from '~/app/core/query';
import { Localized } from '~/app/core/texts';
import { buyEvents } from '../buyEvents';

async function findBanners(): Promise<readonly CampaignBanner[]> {
  const found = await Container.get(TradeProvider).listBanner();
  buyEvents.campaignsFound(found);
  return found;
}

/**
 * Lives outside the component because it needs nothing from it; the position is the index in the
 * row, counted from 0.
 */
function open(banner: CampaignBanner, position: number): void {
  buyEvents.campaignOpened(banner, position);
  openCampaign(banner.campaignId);
}

/** The back end's campaign banners, in a row under a title. */
export function BannerRetaguardaTC() {
  const banners = useAsyncData(findBanners);
  // There is no separate loading state: a missing list counts as loading, an empty one as loaded.
  return <BuyBannersFallbackComponent banners={banners} loading={!banners} onBannerTap={open} />;
}

interface TitledBannersProps {
  banners?: readonly CampaignBanner[];
  loading: boolean;
  onBannerTap: (banner: CampaignBanner, position: number) => void;
}

export function BuyBannersFallbackComponent({ banners, loading, onBannerTap }: TitledBannersProps) {
  // The boxes have the 300 by 200 size of the real banners, so the row keeps its scale when they
  // arrive.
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
