import { TradeProvider } from '~/app/catalogue/shared';
import { analyticsAddEvents } from '~/app/components/ad-banner';
import { BuyBanners, type CampaignBanner, openCampaign } from '~/app/components/campaign-banners';
import { Container } from '~/app/core/container';
import { useAsyncData } from '~/app/core/query';
import { UserProvider } from '~/app/core/session';

const target = { targetingCalmitov: 'banner-carrossel-buy' };
const screenName = '/compra';

async function findBanners(): Promise<readonly CampaignBanner[]> {
  const session = Container.get(UserProvider);
  const userId = session.state.user ? session.getUserIdHatched(session.state.user) : '';
  const found = await Container.get(TradeProvider).listBuyBanner(userId);
  const items = found.map(({ campaignId, title }) => ({ id: campaignId, name: title }));
  if (items.length > 0) analyticsAddEvents({ eventName: 'view_item_list', items, target, screenName });
  return found;
}

/** The back end's banners for this customer. */
export function BannerFallback() {
  const banners = useAsyncData(findBanners) ?? [];
  function open(campaignId: string | number) {
    const items = banners.flatMap((banner, slot) =>
      banner.campaignId === campaignId ? { item_id: campaignId, item_name: banner.title, slot } : [],
    );
    analyticsAddEvents({ eventName: 'select_content', items, target, screenName });
    openCampaign(campaignId);
  }
  if (banners.length === 0) return null;
  return <BuyBanners banners={banners} pageSource="compra" onBannerTap={open} />;
}
