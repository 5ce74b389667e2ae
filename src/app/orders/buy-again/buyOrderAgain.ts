import { BenviraProvider } from '~/app/benefits';
import { AccessAvailabilityProvider } from '~/app/cart/shared';
import { ProductProvider } from '~/app/catalogue/shared';
import { dimensionsSellerAnalytics } from '~/app/core/address';
import {
  ANALYTICS_STRINGS,
  AnalyticsService,
  PriorityLevelEvent,
  sendAttributionEvent,
} from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import type { Order, OrderProduct } from '../state/Order';
import { buyAgain, type RepeatedProduct } from './buyAgain';

const screenName = '/perfil_configuracoes/pedidos';

/** The order's products, each with whether only its region can get it today. */
async function setAccessAvailabilityData({ products, shipping }: Order): Promise<RepeatedProduct[]> {
  const skus = products.map(({ sku }) => sku).filter(Boolean);
  const records = await Container.get(ProductProvider).getProductsBySku(skus);
  const availability = Container.get(AccessAvailabilityProvider);
  const repeated = products.map(product => {
    const record = records.find(({ sku }) => product.sku && sku === product.sku);
    return { ...product, accessAvailability: availability.isProductEligible(record) };
  });
  const zipCode = shipping?.address?.zipCode;
  const isRegional = repeated.some(({ accessAvailability }) => accessAvailability);
  if (isRegional && zipCode) await availability.setZipcode(zipCode);
  return repeated;
}

const idOf = ({ sku, skuString }: OrderProduct) => (sku ? String(sku) : skuString);

const toItem = (product: OrderProduct) => ({
  item_id: idOf(product),
  item_name: product.name,
  item_category: product.subCategoria ?? '',
  price: product.price.value,
  item_brand: product.brand ?? '',
  quantity: product.qty,
});

async function logEvents({ products }: Order): Promise<void> {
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
  const analytics = Container.get(AnalyticsService);
  analytics.sendEvent('add_to_cart', { screenName, items }, PriorityLevelEvent.LEVEL_2);

  const benviraItems = products.filter(Container.get(BenviraProvider).isBenviraProductEligible).map(toItem);
  if (benviraItems.length === 0) return;
  analytics.sendEvent(ANALYTICS_STRINGS.BENVIRA.ORDERS.ADD_CART_CLICK, {
    screenName,
    eventCategory: 'benvira',
    eventAction: 'adicionou',
    eventLabel: 'pedidos_listagem',
    benviraItems,
  });
}

/** Buys a whole order once more. */
export async function buyOrderAgain(order: Order): Promise<void> {
  void logEvents(order);
  await buyAgain(await setAccessAvailabilityData(order));
}
