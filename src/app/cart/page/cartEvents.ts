import { BenviraProvider } from '~/app/benefits';
import { idOf } from '~/app/catalogue/shared';
import { ANALYTICS_STRINGS, PriorityLevelEvent, sendAttributionEvent, sendEvent } from '~/app/core/analytics';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { getCartTotalPrice, sumReais } from '~/app/core/format';
import { LogService } from '~/app/core/logging';
import { LinxImpulseService, SearchProvider } from '~/app/core/search';
import type { CartFragment } from '~/app/data/graphql/operations.generated';
import { trackEvent } from '~/app/payment/shared';
import { attributeAddition } from '../add-to-cart';
import { CART_SCREEN } from '../freightEvents';
import { type CartProduct, codeOf } from './CartProduct';
import { getDimensions, toCheckoutItem, toPurchaseStep, toSearchItem } from './cartEventItems';

const screenName = CART_SCREEN;
const log: LogService['eventCustom'] = event => Container.get(LogService).eventCustom(event);
const priceOf = ({ price }: CartProduct) => price?.value ?? 0;

const toItem = (product: CartProduct, quantity: number, item_category: string) => ({
  item_id: idOf(product),
  item_name: product.name,
  item_category,
  item_brand: product.brand,
  quantity,
  price: product.price?.value,
  dimension3: `${product.categoria}|${product.subCategoria}`,
  ...getDimensions(product),
});

const trackStep = (name: string, product: CartProduct, qty: number) =>
  trackEvent(name, toPurchaseStep(sumReais([priceOf(product) * qty]), [{ ...product, qty }]));

function unitsAdded(product: CartProduct, units: number): void {
  const items = [toItem(product, units, `${product.categoria}/${product.subCategoria}`)];
  sendEvent('add_to_cart', { screenName, items });
  attributeAddition(product, units, screenName);
  trackStep('add_to_cart', product, units);
}

/** `benefit` tells what the removal costs a holder of a benefit card. */
function unitsRemoved(
  product: CartProduct,
  units: number,
  benefit: { event?: object; item?: object } = {},
): void {
  void sendAttributionEvent('af_remove_from_cart', {
    screenName,
    af_content_id: idOf(product),
    af_content_type: product.categoria,
  });
  trackStep('remove_from_cart', product, units);
  const items = [{ ...toItem(product, units, product.subCategoria), ...benefit.item }];
  sendEvent('remove_from_cart', { screenName, items, ...benefit.event }, PriorityLevelEvent.LEVEL_2);
}

/** What is told of the cart page and its products' rows. */
export const cartEvents = {
  opened(cart: CartFragment): void {
    const { products } = cart;
    const joined = (select: (product: CartProduct) => string | number | undefined) =>
      products.map(product => select(product) ?? '').join();
    if (products.length) {
      trackEvent('view_cart', toPurchaseStep(getCartTotalPrice(cart, [], true).value || null, products));
    }
    sendEvent('screen_view', {
      screenName: ANALYTICS_STRINGS.SUBSCRIPTION.CART.SUBCRIBE_PRODUCT.SCREEN_NAME,
    });
    sendEvent('begin_checkout', { screenName, checkout_step: 1, items: products.map(toCheckoutItem) });
    void sendAttributionEvent('af_initiate_checkout', {
      screenName,
      af_price: joined(({ price }) => price?.value.toFixed(2)),
      af_content_id: joined(idOf),
      af_quantity: joined(({ qty }) => qty),
      af_content_type: joined(({ categoria }) => categoria),
    });
  },

  /** The search service learns from carts. */
  async sendLinxEventCart(): Promise<void> {
    if (!(await Container.get(SearchProvider).getEnableLinxCart())) return;
    const items = Container.get(CartProvider).state.simpleProductList.map(toSearchItem);
    await Container.get(LinxImpulseService).postLinx('cart', { items });
  },

  /** The customer opens a product. */
  selectProductEvent(product: CartProduct): void {
    log({
      action: 'produto',
      description: 'Clicou no produto',
      context: { sku: codeOf(product) },
    });
    const item = {
      item_id: product.skuString,
      item_name: product.name,
      item_category: product.subCategoria,
      item_brand: product.brand,
      index: 0,
      price: product.price?.value,
      dimension3: product.subCategoria,
      dimension4: product.availability?.hasStock ? 'Sim' : 'Não',
      ...getDimensions(product),
    };
    sendEvent('select_content', { screenName, item_list_name: 'Carrinho de compra', items: [item] });
  },

  /** The customer presses the button that leads to the checkout. */
  continued: () => log({ action: 'continuar', event: 'checkout', description: 'avançou para checkout' }),

  /** The customer wants a product to come again. */
  subscriptionWanted(hasBenefit: boolean): void {
    const { SUBCRIBE_PRODUCT, SUBCRIBE_BENVIRA_PRODUCT } = ANALYTICS_STRINGS.SUBSCRIPTION.CART;
    sendEvent('interaction', {
      screenName: SUBCRIBE_PRODUCT.SCREEN_NAME,
      eventCategory: SUBCRIBE_PRODUCT.EVENT_CATEGORY,
      eventAction: 'clicou',
      eventLabel: (hasBenefit ? SUBCRIBE_BENVIRA_PRODUCT : SUBCRIBE_PRODUCT).EVENT_LABEL,
    });
  },

  removalAsked: (product: CartProduct) =>
    log({
      action: 'lixeira',
      description: 'Carregou painel "Remover produto"',
      context: { sku: codeOf(product) },
    }),

  quantityChanged(product: CartProduct, qty: number): void {
    const context = { sku: product.sku, skuString: product.skuString, qty };
    log({ action: 'unidade', description: 'Atualizou unidades', context });
    sendEvent(ANALYTICS_STRINGS.CART.PRODUCT_UPDATE_QTY);
    if (qty > product.qty) unitsAdded(product, qty - product.qty);
    if (qty < product.qty) unitsRemoved(product, product.qty - qty);
  },

  removed(product: CartProduct): void {
    const { benviraShowEvents, ...dimensions } =
      Container.get(BenviraProvider).analyticsBenefitEvents(product);
    const event = {
      eventCategory: 'benvira',
      eventAction: 'removeu',
      eventLabel: 'sucesso_remover_produto',
    };
    const item = {
      dimension14: dimensions.benviraDimension14,
      dimension15: dimensions.benviraDimension15,
      metric1: dimensions.benviraMetric1,
    };
    unitsRemoved(product, product.qty, benviraShowEvents ? { event, item } : undefined);
    log({
      action: 'lixeira-remover',
      event: 'remover',
      description: 'item removido da cesta',
      context: { sku: codeOf(product) },
    });
  },
};
