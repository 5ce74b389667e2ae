import { BenviraProvider } from '~/app/benefits';
import { AccessAvailabilityProvider } from '~/app/cart/shared';
import { formatAnalyticsProductItems, toProductItem } from '~/app/catalogue/shared';
import {
  AnalyticsService,
  PriorityLevelEvent,
  sendAttributionEvent,
  tagifyMiddleware,
} from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { validNumber, validString } from '~/app/core/validation';
import { codeOf, type ProductDetail } from './ProductDetail';

const UNKNOWN = 'nao disponivel';
const screenName = '/produto';

const send = (name: string, params: object, level?: PriorityLevelEvent) =>
  Container.get(AnalyticsService).sendEvent(name, { screenName, ...params }, level);

const viewedItem = (product: ProductDetail) => ({
  item_id: validString({ value: String(product.sku) }),
  item_name: validString({ value: product.name }),
  affiliation: validString({ value: product.seller?.name }),
  discount: validNumber({ value: product.bestPrice?.discountValue }),
  index: 1,
  item_brand: validString({ value: product.brand }),
  item_category: UNKNOWN,
  item_category2: UNKNOWN,
  item_category3: UNKNOWN,
  item_category4: UNKNOWN,
  item_category5: UNKNOWN,
  price: validNumber({ value: product.price?.value }),
  quantity: 1,
});

/** What analytics and the attribution service hear of a product on its page. */
export const productEvents = {
  /** The page has loaded its product. */
  viewed(product: ProductDetail): void {
    const { sku, price } = product;
    tagifyMiddleware('view_item', {
      screen_name: validString({ value: `/product/${sku}`, validate: [sku] }),
      screen_category: '/produto/',
      currency: 'BRL',
      value: validNumber({ value: price?.value }),
      items: [viewedItem(product)],
      event_source: 'sdk-firebase-migracao',
    });
  },

  /** The attribution id is known. */
  contentSeen(product: ProductDetail, af_id: string): void {
    const items = [
      { ...toProductItem(product), item_id: product.sku, dimension4: product.availability?.hasStock },
    ];
    send('view_item', { items }, PriorityLevelEvent.LEVEL_3);
    void sendAttributionEvent('af_content_view', {
      screenName,
      af_id,
      af_price: product.price?.value.toFixed(2),
      af_content_id: String(product.sku),
      af_content_type: 'product',
    });
  },

  /** The customer presses a button that buys. */
  addedToCart(product: ProductDetail, quantity: number): void {
    const { dimension4: _stock, ...item } = formatAnalyticsProductItems({ product });
    const dimension12 = Container.get(AccessAvailabilityProvider).getDimension12(product, false);
    const { benviraShowEvents, ...benefit } = Container.get(BenviraProvider).analyticsBenefitEvents(product);
    const byBenefit = benviraShowEvents && {
      eventCategory: 'benvira',
      eventAction: 'adicionou',
      eventLabel: 'pdp_carrinho',
      dimension14: benefit.benviraDimension14,
      dimension15: benefit.benviraDimension15,
      metric1: benefit.benviraMetric1,
    };
    const id = codeOf(product);
    send('add_to_cart', {
      items: [{ ...item, item_id: id, quantity, dimension12, ...byBenefit }],
      item_list: screenName,
    });
    void sendAttributionEvent('af_add_to_cart', {
      screenName,
      af_price: product.price?.value.toFixed(2),
      af_content_id: id,
      af_quantity: Math.round(quantity),
      af_content_type: 'product',
      af_content: JSON.stringify([{ id, quantity }]),
    });
  },
};
