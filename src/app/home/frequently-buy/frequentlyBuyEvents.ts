import type { Product } from '~/app/catalogue';
import { formatAnalyticsProductItems } from '~/app/catalogue/shared';
import { dimensionsSellerAnalytics } from '~/app/core/address';
import { ANALYTICS_STRINGS, PriorityLevelEvent, sendEvent } from '~/app/core/analytics';
import type { Campaign } from '~/app/core/campaign';

const { SCREEN_NAME: screenName, LIST_NAME: item_list } = ANALYTICS_STRINGS.FREQUENTLY_BUY;

const none = 'nao disponivel';

const toPromotion = ({ data, target, experienceName }: Campaign) => ({
  screen_name: screenName,
  event_source: 'sdk-firebase-migracao',
  creative_name: data.image,
  creative_slot: target,
  promotion_name: experienceName,
  location_id: none,
  slot_size: '320x100',
});

/** What analytics hears of the products that a customer buys often: on their page, and in the home page's row. */
export const frequentlyBuyEvents = {
  pageOpened: () => sendEvent('screenView', { screenName }),

  /** `codes` are those of the whole list, in which the products have their places. */
  found(products: readonly Product[], codes: readonly string[]): void {
    if (products.length === 0) return;
    const items = products.map(product => {
      const { id, name } = product.seller ?? {};
      const [dimension10, dimension16, dimension17] = dimensionsSellerAnalytics(id, name);
      return {
        item_id: product.sku,
        item_name: product.name,
        item_category: product.subCategoria,
        item_brand: product.brand,
        index: codes.indexOf(product.skuString),
        price: product.price?.value,
        dimension3: product.categoria,
        dimension4: product.availability?.hasStock ? 'Sim' : 'Não',
        dimension10,
        dimension16,
        dimension17,
      };
    });
    sendEvent('view_item_list', { items, item_list, screenName }, PriorityLevelEvent.LEVEL_5);
  },

  opened(product: Product, index: number): void {
    const items = [{ ...formatAnalyticsProductItems({ product }), index }];
    sendEvent('select_content', { screenName, items, item_list });
  },

  /** In the home page's row. */
  openedInRow({ sku, name, seller, brand, price, oldPrice, qty }: Product): void {
    const discount = price?.value && oldPrice?.value ? oldPrice.value - price.value : 0;
    const item = {
      item_id: sku,
      item_name: name,
      affiliation: seller?.name,
      discount: discount.toFixed(2),
      item_brand: brand,
      item_category: none,
      item_category2: none,
      item_category3: none,
      item_category4: none,
      item_category5: none,
      price: price?.value,
      quantity: qty,
    };
    sendEvent('select_item', {
      screen_view: '/home/',
      item_list_name: 'minha farmacia compre novamente',
      item_list_id: 'vitrine',
      items: [item],
    });
  },

  allPressed: () =>
    sendEvent('select_content', {
      screen_name: '/home',
      content_type: 'botao',
      content_id: 'vitrine',
      content_interaction_type: 'clique',
      content_squad: 'martech',
      content_name: 'ver_mais_minha_farmacia',
    }),

  campaignSeen: (campaign: Campaign) => sendEvent('view_promotion', toPromotion(campaign)),

  campaignOpened: (campaign: Campaign) => sendEvent('select_promotion', toPromotion(campaign)),
};

/** The same under the names that the service container knows. */
export class FrequentlyBuyPageAnalytics {
  handleSendScreenViewAnalytics = frequentlyBuyEvents.pageOpened;
  handleSendViewItemAnalytics = frequentlyBuyEvents.found;
  handleSendSelectContentAnalytics = frequentlyBuyEvents.opened;
  handleSendViewPromotionAnalytics = frequentlyBuyEvents.campaignSeen;
  handleSendSelectPromotionAnalytics = frequentlyBuyEvents.campaignOpened;
}
