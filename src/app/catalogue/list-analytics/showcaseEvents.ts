/*
 * Reports the showcases of products, both when they are seen and when one of their products is
 * opened. Items are built on the shapes from productItems, and each event adds or drops dimensions
 * to suit itself. For seen showcases BenviraProvider is asked twice, once for each product and
 * once for the whole row, and the two answers work independently.
 */
import { BenviraProvider } from '~/app/benefits';
import { ANALYTICS_STRINGS, PriorityLevelEvent, sendEvent } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { formatEventLabelName } from '~/app/core/format';
import type { Product } from '../Product';
import { formatAnalyticsProductItems, getListAvailability, toProductItem, toSeenItem } from './productItems';

const { CLICK } = ANALYTICS_STRINGS.BUY.PRODUCT;

interface Showcase {
  title: string;
  products: Product[];
}

/**
 * The index comes straight from map and so counts from 0, unlike the positions of toListItem.
 */
function toShowcaseItem(product: Product, index: number) {
  // The flag is taken out of the rest so that it only decides; spreading false adds no fields, and
  // the item then goes without dimension14, dimension15 and metric1.
  const { benviraShowEvents, ...benefit } = Container.get(BenviraProvider).analyticsBenefitEvents(product);
  return {
    ...toSeenItem(product, index),
    ...(benviraShowEvents && {
      dimension14: benefit.benviraDimension14,
      dimension15: benefit.benviraDimension15,
      metric1: benefit.benviraMetric1,
    }),
  };
}

/** Reports showcases as seen. */
export function handleViewItemListAnalytics(showcases: readonly Showcase[] = []): void {
  // One event for each showcase; an empty or undefined list sends none.
  for (const { title, products } of showcases) {
    const params = {
      items: products.map(toShowcaseItem),
      item_list: title,
      screenName: '/compra',
      ...(Container.get(BenviraProvider).canShowBenviraEvents(products) && {
        eventCategory: 'benvira',
        eventAction: 'visualizou',
        eventLabel: `produtos_vitrine_${formatEventLabelName(title)}`,
      }),
    };
    sendEvent('view_item_list', params, PriorityLevelEvent.LEVEL_5);
  }
}

/** What the opening of a showcase's product says of the product, by event. */
function createShowcaseTapItems(product: Product, index: number) {
  // These three dimensions are dropped for view_item only; select_content gets them again from
  // toProductItem.
  const { dimension10, dimension16, dimension17, ...whole } = formatAnalyticsProductItems({ product });
  const { pbm } = product;
  const dimension12 = getListAvailability(product);
  // Without a pbm, dimension14 is "n/a" while dimension15 and metric1 stay undefined. With one,
  // isApplied is told as the text "true" or "false".
  return {
    view_item: { ...whole, dimension12 },
    select_content: {
      ...toProductItem(product),
      price: product.price?.value,
      index,
      quantity: product.qty,
      dimension12,
      dimension14: pbm?.authorizerName ? `${pbm.authorizerName} - ${pbm.name}` : 'n/a',
      dimension15: pbm ? String(pbm.isApplied) : undefined,
      metric1: pbm?.minPrice.label,
    },
  };
}

/** What analytics hears of the rows of products on the home page. */
export const showcaseEvents = {
  // One tap sends four events. The product is told in two forms, and the last event names only its
  // subcategory, as in "vitrine_" followed by subCategoria.
  productOpened(product: Product, index: number, item_list?: string): void {
    const items = createShowcaseTapItems(product, index);
    sendEvent(CLICK, {
      sku: product.sku || product.skuString,
      productDetails_eventOrigin: 'showcases',
    });
    sendEvent('view_item', { screenName: '/produto', items: [items.view_item] });
    sendEvent('select_content', { screenName: '/compra', item_list, items: [items.select_content] });
    const eventCategory = `vitrine_${product.subCategoria}`;
    const vitrine = { screenName: '/compra', eventCategory, eventAction: 'clicou', eventLabel: 'produto' };
    sendEvent('vitrine_produto', vitrine, PriorityLevelEvent.LEVEL_4);
  },

  allOpened: () => sendEvent(ANALYTICS_STRINGS.BUY.SHOWCASE_SEE_MORE_CLICK),
};
