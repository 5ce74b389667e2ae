/*
 * Turns what happens in the home page's shopping sections into analytics events. Banner components
 * call these methods when their items are found, seen or opened. Ad slots and customer banners go
 * through analyticsAddEvents with shared targets, while campaign banners and shop taps go through
 * sendEvent.
 */
import type { TradeSlot } from '~/app/catalogue/shared';
import { analyticsAddEvents } from '~/app/components/ad-banner';
import type { CampaignBanner } from '~/app/components/campaign-banners';
import { ANALYTICS_STRINGS, PriorityLevelEvent, sendEvent } from '~/app/core/analytics';

const { BUY, HOME } = ANALYTICS_STRINGS;
const screenName = '/compra';
const hero = { target: { banner: 'admanager_slot_buypage_hero' }, screenName };
const own = { target: { targetingCalmitov: 'banner-carrossel-buy' }, screenName };
/**
 * Holds no screenName, unlike the two above, because its events use different ones.
 */
const flashOffer = { target: { targetingCalmitov: 'compra_retangpeq1_top' } };

/**
 * Also passed straight to map, so the second parameter has to stay the index. The first banner
 * gets slot-0.
 */
const toPromotion = ({ campaignId, title }: CampaignBanner, position: number) => ({
  item_id: campaignId,
  item_name: title,
  creative_name: 'banner-carrossel-buy',
  creative_slot: `slot-${position}`,
});

/** What analytics hears of the home page's sections that lead to a purchase. */
export const buyEvents = {
  heroBannersFound: (items: readonly TradeSlot[]) =>
    analyticsAddEvents({ eventName: 'view_item_list', items, ...hero }),

  heroBannerOpened(slot: TradeSlot): void {
    // An opened hero banner sends two events: this one names the slot, the next one only the page
    // of origin.
    analyticsAddEvents({ eventName: 'select_content', items: [slot], ...hero });
    sendEvent(BUY.BANNER_CLICK, { cart_click_origin: 'buy_page' });
  },

  flashOfferSeen: (slot: TradeSlot) =>
    analyticsAddEvents({ eventName: 'view_item_list', items: [slot], ...flashOffer, screenName }),

  flashOfferOpened: (slot: TradeSlot) =>
    analyticsAddEvents({
      eventName: 'view_item_list',
      items: [slot],
      ...flashOffer,
      screenName: '/oferta_relampago',
    }),

  /** Those for this customer. */
  bannersFound(banners: readonly CampaignBanner[]): void {
    const items = banners.map(({ campaignId, title }) => ({ id: campaignId, name: title }));
    // An empty list sends nothing, so a customer without banners leaves no view event.
    if (items.length > 0) analyticsAddEvents({ eventName: 'view_item_list', items, ...own });
  },

  bannerOpened(banners: readonly CampaignBanner[], campaignId: string | number): void {
    // Filters and keeps the index in one pass: for ids 7, 9 and 4, opening 9 gives one item with
    // slot 1. The comparison is strict, so the text "9" wouldn't match the number 9.
    const items = banners.flatMap((banner, slot) =>
      banner.campaignId === campaignId ? { item_id: campaignId, item_name: banner.title, slot } : [],
    );
    analyticsAddEvents({ eventName: 'select_content', items, ...own });
  },

  campaignsFound(banners: readonly CampaignBanner[]): void {
    // Without this, an event with no promotions would be sent.
    if (banners.length === 0) return;
    sendEvent(
      'view_item_list',
      { screenName, promotions: banners.map(toPromotion) },
      PriorityLevelEvent.LEVEL_5,
    );
  },

  campaignOpened(banner: CampaignBanner, position: number): void {
    sendEvent(BUY.BANNER_CLICK, { id: banner.campaignId });
    // Built as a list of one, in the same shape as campaignsFound, so views and taps of a campaign
    // carry matching fields.
    const params = { screenName, promotions: [toPromotion(banner, position)] };
    sendEvent('select_content', params, PriorityLevelEvent.LEVEL_4);
  },

  shopOpened(by: 'picture' | 'link'): void {
    // The tap is sent twice: here by its kind, and below as a general event that is the same for
    // both.
    sendEvent(by === 'picture' ? HOME.BUY.IMAGE_CLICK : HOME.BUY.LINK_CLICK);
    const tap = { eventCategory: 'compre_agora', eventAction: 'clicou', eventLabel: 'quero_comprar' };
    sendEvent('home_compre_agora', tap, PriorityLevelEvent.LEVEL_4);
  },
};
