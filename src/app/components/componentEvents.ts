import { ANALYTICS_STRINGS, PriorityLevelEvent, sendEvent } from '~/app/core/analytics';
import type { CampaignBanner } from './campaign-banners/campaignBanners';

const { ACCESS_AVAILABILITY, BUY, CART, DELIVERY } = ANALYTICS_STRINGS;

/** What analytics hears of the components that many pages build with. */
export const componentEvents = {
  /** The customer presses a cart button; `cart_click_origin` names its place. */
  cartOpened: (cart_click_origin: string) => sendEvent(CART.CLICK, { cart_click_origin }),

  campaignOpened(
    { gaId: id, title }: CampaignBanner,
    position: number,
    pageSource: 'compra' | 'categorias',
  ): void {
    sendEvent(pageSource === 'compra' ? BUY.BANNER_CLICK : BUY.CATEGORY.BANNER_CLICK, { id });
    const content = {
      screenName: `/${pageSource}`,
      item_id: id,
      item_name: title,
      creative_name: 'banner-carrossel-buy',
      creative_slot: `slot-${position}`,
    };
    sendEvent('select_content', content, PriorityLevelEvent.LEVEL_4);
  },

  fastDeliveryShown: () =>
    sendEvent(DELIVERY.FAST_DELIVERY, {
      screenName: '/checkout',
      eventCategory: 'delivery_type',
      eventAction: 'exibiu',
      eventLabel: 'fast_delivery_checkout',
    }),

  /** There are no more units of the product to be had. */
  quantityLimitReached: () =>
    sendEvent(ACCESS_AVAILABILITY.PRODUCT_UNAVAILABLE_MAX_QUANTITY_MESSAGE_SHOW, {
      screenName: '/produto',
      eventCategory: 'access_availability',
      eventAction: 'exibiu',
      eventLabel: 'quantidade_max_indisponivel',
    }),
};
