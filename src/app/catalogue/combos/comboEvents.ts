import { sendAttributionEvent, sendEvent } from '~/app/core/analytics';
import { attributionContent, toProductItem } from '../list-analytics';
import type { Product } from '../Product';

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
  viewed: (screenName: string) => sendEvent('screenView', { screenName }),

  productsSeen(screenName: string, products: readonly Product[]): void {
    void sendAttributionEvent('af_list_view', attributionContent(products));
    sendEvent('view_search_results', { screenName, items: products.map(toItem), item_list });
  },

  productOpened(screenName: string, product: Product, index: number): void {
    const { dimension10, dimension16, dimension17 } = toProductItem(product);
    const item = { ...toItem(product, index), dimension10, dimension16, dimension17 };
    sendEvent('select_content', { screenName, items: [item], item_list });
  },

  comboCompleted: (screenName: string) =>
    sendEvent('combo_completou', {
      screenName,
      eventCategory: 'black_friday_itens',
      eventAction: 'completou',
      eventLabel: 'combo',
    }),

  cartOpened: (screenName: string) =>
    sendEvent('combo_ver_cesta', {
      screenName,
      eventCategory: 'black_friday_itens',
      eventAction: 'clicou',
      eventLabel: 'ver_minha_cesta',
    }),
};
