import { BenviraProvider } from '~/app/benefits';
import { AccessAvailabilityProvider, attributeAddition, triggerEventAddToCartTrade } from '~/app/cart/shared';
import type { Product } from '~/app/catalogue';
import { formatAnalyticsProductItems, idOf, toListItem, toProductItem } from '~/app/catalogue/shared';
import { componentEvents } from '~/app/components/componentEvents';
import {
  ANALYTICS_STRINGS,
  PriorityLevelEvent,
  sendAttributionEvent,
  sendEvent,
  tagifyMiddleware,
} from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { sendSearchEvent } from '~/app/core/search';
import { validNumber, validString } from '~/app/core/validation';
import type { ProductDetail } from './ProductDetail';

const { CART } = ANALYTICS_STRINGS;
const { PRODUCT } = ANALYTICS_STRINGS.BUY;
const screenName = '/produto';

const send = (name: string, params: object, level?: PriorityLevelEvent) =>
  sendEvent(name, { screenName, ...params }, level);

const tapped =
  (name: string, eventLabel: string, eventCategory = 'produto') =>
  () =>
    send(name, { eventCategory, eventAction: 'clicou', eventLabel });

const LONGEST_LIST = 115;

const viewedItem = (product: ProductDetail) => ({
  ...toListItem(product, 1),
  item_id: validString({ value: String(product.sku) }),
  discount: validNumber({ value: product.bestPrice?.discountValue }),
});

/** What analytics and the attribution service hear of a product on its page. */
export const productEvents = {
  opened: () => send('screenView', {}),

  /** The page was opened by a bar code, and this is its product. */
  foundByCode: ({ sku }: ProductDetail) =>
    sendSearchEvent({ search_term: validString({ value: String(sku) }) }),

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

  /** The customer presses a button that buys. In a list of ways to buy the product counts for its category. */
  addedToCart(product: ProductDetail, quantity: number, isListed: boolean): void {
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
    send('add_to_cart', {
      items: [{ ...item, item_id: idOf(product), quantity, dimension12, ...byBenefit }],
      item_list: screenName,
    });
    attributeAddition(product, quantity, screenName, isListed ? product.categoria : undefined);
  },

  /** The customer presses the button that buys a kit of so many units. */
  kitOrdered(product: ProductDetail, quantity: number): void {
    const { price, categoria, subCategoria } = product;
    const id = idOf(product);
    const { dimension3: _categories, dimension4: _stock, ...item } = formatAnalyticsProductItems({ product });
    const dimension12 = Container.get(AccessAvailabilityProvider).getDimension12(product, false);
    sendEvent(PRODUCT.ADD_TO_CART, {
      origin: 'lmpm_card',
      quantity,
      item_id: id,
      price: price?.value,
      currency: 'BRL',
    });
    send(
      'add_to_cart',
      {
        item_list: screenName,
        items: [{ ...item, item_id: id, item_category: subCategoria, quantity, dimension12 }],
      },
      PriorityLevelEvent.LEVEL_2,
    );
    void sendAttributionEvent('af_add_to_cart', {
      screenName,
      af_price: price?.value.toFixed(2),
      af_content_id: id,
      af_quantity: Math.round(quantity),
      af_content_type: categoria,
      af_content: JSON.stringify([{ id, quantity }]),
    });
    send(ANALYTICS_STRINGS.BUY.LMPM.ITEM_ADDED, {
      eventCategory: 'lmpm',
      eventAction: 'clicou',
      eventLabel: id,
    });
  },

  /** The kit is in the cart. */
  kitAdded: (product: ProductDetail, quantity: number) => triggerEventAddToCartTrade({ product }, quantity),

  /** The customer goes to the cart by the page's own button. */
  cartOpened: () => componentEvents.cartOpened('ProductDetailPage_cart_icon'),

  /** The same by the message that something is in it. */
  cartOpenedFromMessage: () =>
    sendEvent(PRODUCT.ADD_TO_CART, { cart_click_origin: PRODUCT.DETAIL.OPEN_SCREEN }),

  descriptionOpened: tapped('detalhes_do_produto', 'detalhes_do_produto'),
  descriptionViewed: () => sendEvent(CART.PRESCRIPTION.OPEN_SCREEN),
  ratingsOpened: tapped(PRODUCT.RATINGS.PDP_RATINGS, 'ver_todas_avaliacoes'),
  helpOpened: tapped('pdp_ajuda', 'ajuda', 'ajuda'),

  /** The personalised offer that the product belongs to. */
  offerActivated: () => sendEvent(PRODUCT.ZIVO.ACTIVATE_CLICK),
  offerProductsOpened: () => sendEvent(PRODUCT.ZIVO.SEE_ALL_PRODUCTS_CLICK),

  /** The customer has scrolled to the products that fit this one. */
  relatedSeen: (skus: readonly number[], category: string) =>
    void sendAttributionEvent('af_list_view', {
      af_content_list: skus.join(', ').slice(0, LONGEST_LIST),
      af_content_type: category,
    }),

  /** The customer opens another product from this one's page. */
  relatedOpened(product: Product, index: number, item_list: string): void {
    const { sku, skuString, price } = product;
    sendEvent(PRODUCT.CLICK, {
      sku: sku || skuString,
      productDetails_eventOrigin: 'related_product',
    });
    const seen = { ...toProductItem(product), index, price: price?.value };
    send('select_content', { items: [seen], item_list });
    const { price: _price, ...item } = formatAnalyticsProductItems({ product });
    send('view_item', { items: [item] });
    const press = { eventCategory: `vitrine_${item_list}`, eventAction: 'clicou', eventLabel: 'produto' };
    send('vitrine_produto', press, PriorityLevelEvent.LEVEL_1);
  },
};
