import { BenviraProvider } from '~/app/benefits';
import { AnalyticsService, PriorityLevelEvent } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { formatEventLabelName } from '~/app/core/format';
import type { Product } from '../Product';
import { formatAnalyticsProductItems, getListAvailability, toProductItem, toSeenItem } from './productItems';

interface Showcase {
  title: string;
  products: Product[];
}

function toShowcaseItem(product: Product, index: number) {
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
    Container.get(AnalyticsService).sendEvent('view_item_list', params, PriorityLevelEvent.LEVEL_5);
  }
}

/** What the opening of a showcase's product says of the product, by event. */
export function createShowcaseTapItems(product: Product, index: number) {
  const { dimension10, dimension16, dimension17, ...whole } = formatAnalyticsProductItems({ product });
  const { pbm } = product;
  const dimension12 = getListAvailability(product);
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
