/*
 * Loads the banners for the current user, reports them to analytics and draws them. Nothing is
 * shown while they load or when there are none.
 */
import { TradeProvider } from '~/app/catalogue/shared';
import { BuyBanners, type CampaignBanner, openCampaign } from '~/app/components/campaign-banners';
import { Container } from '~/app/core/container';
import { useAsyncData } from '~/app/core/query';
import { UserProvider } from '~/app/core/session';
import { buyEvents } from '../buyEvents';

async function findBanners(): Promise<readonly CampaignBanner[]> {
  const session = Container.get(UserProvider);
  // Without a signed-in user the list is asked for with an empty id.
  const userId = session.state.user ? session.getUserIdHatched(session.state.user) : '';
  const found = await Container.get(TradeProvider).listBuyBanner(userId);
  buyEvents.bannersFound(found);
  return found;
}

/** The back end's banners for this customer. */
export function BannerFallback() {
  const banners = useAsyncData(findBanners) ?? [];
  function open(campaignId: string | number) {
    // Gets the whole list because the event looks up the tapped banner's title and position in it.
    buyEvents.bannerOpened(banners, campaignId);
    openCampaign(campaignId);
  }
  if (banners.length === 0) return null;
  return <BuyBanners banners={banners} pageSource="compra" onBannerTap={open} />;
}
