import type { Product } from '~/app/catalogue';
import { formatAnalyticsProductItems } from '~/app/catalogue/shared';
import { dimensionsSellerAnalytics } from '~/app/core/address';
import { ANALYTICS_STRINGS, AnalyticsService, PriorityLevelEvent } from '~/app/core/analytics';
import type { Campaign } from '~/app/core/campaign';
import { Container } from '~/app/core/container';

const { SCREEN_NAME: screenName, LIST_NAME: item_list } = ANALYTICS_STRINGS.FREQUENTLY_BUY;

const toPromotion = ({ data, target, experienceName }: Campaign) => ({
  screen_name: screenName,
  event_source: 'sdk-firebase-migracao',
  creative_name: data.image,
  creative_slot: target,
  promotion_name: experienceName,
  location_id: 'nao disponivel',
  slot_size: '320x100',
});

/** What analytics learns of the products that a customer buys often. */
export class FrequentlyBuyPageAnalytics {
  private readonly analytics = Container.get(AnalyticsService);

  handleSendScreenViewAnalytics(): void {
    this.analytics.sendEvent('screenView', { screenName });
  }

  /** `codes` are those of the whole list, in which the products have their places. */
  handleSendViewItemAnalytics(products: readonly Product[], codes: readonly string[]): void {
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
    this.analytics.sendEvent('view_item_list', { items, item_list, screenName }, PriorityLevelEvent.LEVEL_5);
  }

  handleSendSelectContentAnalytics(product: Product, index: number): void {
    const items = [{ ...formatAnalyticsProductItems({ product }), index }];
    this.analytics.sendEvent('select_content', { screenName, items, item_list });
  }

  handleSendViewPromotionAnalytics(campaign: Campaign): void {
    this.analytics.sendEvent('view_promotion', toPromotion(campaign));
  }

  handleSendSelectPromotionAnalytics(campaign: Campaign): void {
    this.analytics.sendEvent('select_promotion', toPromotion(campaign));
  }
}
