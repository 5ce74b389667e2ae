import type { Product } from '~/app/catalogue';
import { formatAnalyticsProductItems, toProductItem } from '~/app/catalogue/shared';
import { ANALYTICS_STRINGS, AnalyticsService, PriorityLevelEvent } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { mutate } from '~/app/core/graphql';
import { Navigation } from '~/app/core/navigation';

const screenName = '/produto';

/** Opens the page of a product that stands on another one's, on top of it. */
export function handleRelatedProductTap(product: Product, index: number, item_list: string): void {
  const { sku, skuString, price, trackingUrl } = product;
  const analytics = Container.get(AnalyticsService);
  analytics.sendEvent(ANALYTICS_STRINGS.BUY.PRODUCT.CLICK, {
    sku: sku || skuString,
    productDetails_eventOrigin: 'related_product',
  });
  analytics.sendEvent('select_content', {
    screenName,
    items: [{ ...toProductItem(product), index, price: price?.value }],
    item_list,
  });
  const { price: _price, ...item } = formatAnalyticsProductItems({ product });
  analytics.sendEvent('view_item', { screenName, items: [item] });
  analytics.sendEvent(
    'vitrine_produto',
    { screenName, eventCategory: `vitrine_${item_list}`, eventAction: 'clicou', eventLabel: 'produto' },
    PriorityLevelEvent.LEVEL_1,
  );
  void mutate('related-product-click', { trackingUrl });
  Navigation.push('ProductDetailPage', { sku, skuString });
}
