import { AnalyticsService, sendAttributionEvent } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { attributionContent, toProductItem } from '../list-analytics';
import type { Product } from '../Product';

const send = (name: string, params: object) => Container.get(AnalyticsService).sendEvent(name, params);

const toItem = (product: Product, index: number) => ({
  index,
  item_id: product.sku,
  item_name: product.name,
  item_brand: product.brand,
  price: product.price?.value,
  item_category: product.subCategoria,
  dimension4: product.availability?.hasStock,
});

const item_list = 'produtos da categoria';

/** What analytics hears of a combo's page. */
export const comboEvents = {
  viewed: (screenName: string) => send('screenView', { screenName }),

  productsSeen(screenName: string, products: readonly Product[]): void {
    void sendAttributionEvent('af_list_view', attributionContent(products));
    send('view_search_results', { screenName, items: products.map(toItem), item_list });
  },

  productOpened(screenName: string, product: Product, index: number): void {
    const { dimension10, dimension16, dimension17 } = toProductItem(product);
    const item = { ...toItem(product, index), dimension10, dimension16, dimension17 };
    send('select_content', { screenName, items: [item], item_list });
  },

  comboCompleted: (screenName: string) =>
    send('combo_completou', {
      screenName,
      eventCategory: 'black_friday_itens',
      eventAction: 'completou',
      eventLabel: 'combo',
    }),

  cartOpened: (screenName: string) =>
    send('combo_ver_cesta', {
      screenName,
      eventCategory: 'black_friday_itens',
      eventAction: 'clicou',
      eventLabel: 'ver_minha_cesta',
    }),
};
