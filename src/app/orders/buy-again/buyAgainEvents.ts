import { BenviraProvider } from '~/app/benefits';
import { dimensionsSellerAnalytics } from '~/app/core/address';
import { ANALYTICS_STRINGS, PriorityLevelEvent, sendAttributionEvent, sendEvent } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import type { OrderProduct } from '../state/Order';

const screenName = '/perfil_configuracoes/pedidos';

const idOf = ({ sku, skuString }: OrderProduct) => (sku ? String(sku) : skuString);

const toItem = (product: OrderProduct) => ({
  item_id: idOf(product),
  item_name: product.name,
  item_category: product.subCategoria ?? '',
  price: product.price.value,
  item_brand: product.brand ?? '',
  quantity: product.qty,
});

/** What analytics and the attribution service hear of a whole order that is bought once more. */
export const buyAgainEvents = {
  async repeated(products: readonly OrderProduct[]): Promise<void> {
    for (const product of products) {
      const id = idOf(product);
      await sendAttributionEvent('af_add_to_cart', {
        screenName,
        af_price: product.price.value.toFixed(2),
        af_content_id: id,
        af_quantity: Math.round(product.qty),
        af_content_type: 'product',
        af_content: JSON.stringify([{ id, quantity: product.qty }]),
      });
    }
    const items = products.map(product => {
      const { id, name } = product.seller ?? {};
      const [dimension10, dimension16, dimension17] = dimensionsSellerAnalytics(id, name);
      return { ...toItem(product), dimension10, dimension16, dimension17 };
    });
    sendEvent('add_to_cart', { screenName, items }, PriorityLevelEvent.LEVEL_2);

    const benviraItems = products.filter(Container.get(BenviraProvider).isBenviraProductEligible).map(toItem);
    if (benviraItems.length === 0) return;
    sendEvent(ANALYTICS_STRINGS.BENVIRA.ORDERS.ADD_CART_CLICK, {
      screenName,
      eventCategory: 'benvira',
      eventAction: 'adicionou',
      eventLabel: 'pedidos_listagem',
      benviraItems,
    });
  },
};
