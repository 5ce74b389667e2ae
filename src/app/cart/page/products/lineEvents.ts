/*
 * Reports what a customer does with a row of the cart. Taps and questions about removal go to the
 * log alone; changes of units also go to analytics, attribution and the purchase steps. A new
 * quantity is turned into a difference, which unitsAdded or unitsRemoved then reports, so the
 * product handed in must still hold its old quantity.
 */
import { BenviraProvider } from '~/app/benefits';
import { idOf } from '~/app/catalogue/shared';
import {
  ANALYTICS_STRINGS,
  AnalyticsService,
  PriorityLevelEvent,
  sendAttributionEvent,
} from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { sumReais } from '~/app/core/format';
import { LogService } from '~/app/core/logging';
import { trackEvent } from '~/app/payment/shared';
import { attributeAddition } from '../../add-to-cart';
import { type CartProduct, codeOf } from '../CartProduct';
import { CART_SCREEN, getDimensions, toPurchaseStep } from '../cartEventItems';

const screenName = CART_SCREEN;
/**
 * Looked up at each call, so loading this module doesn't yet need the service.
 */
const analytics = () => Container.get(AnalyticsService);
const log = () => Container.get(LogService);
/**
 * A missing price counts as 0 in a step's total, whereas toItem leaves it undefined.
 */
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

/**
 * The step tells of the units that changed, not of the whole row: 2 units at 10 make a total of
 * 20, whatever product.qty is, and the copy carries 2 as its qty.
 */
const trackStep = (name: string, product: CartProduct, qty: number) =>
  trackEvent(name, toPurchaseStep(sumReais([priceOf(product) * qty]), [{ ...product, qty }]));

function unitsAdded(product: CartProduct, units: number): void {
  const items = [toItem(product, units, `${product.categoria}/${product.subCategoria}`)];
  analytics().sendEvent('add_to_cart', { screenName, items });
  attributeAddition(product, units, screenName);
  trackStep('add_to_cart', product, units);
}

/** `benefit` tells what the removal costs a holder of a benefit card. */
function unitsRemoved(
  product: CartProduct,
  units: number,
  benefit: { event?: object; item?: object } = {},
): void {
  // Not awaited, so the events below go out without waiting for it.
  void sendAttributionEvent('af_remove_from_cart', {
    screenName,
    af_content_id: idOf(product),
    af_content_type: product.categoria,
  });
  trackStep('remove_from_cart', product, units);
  // The benefit's fields come last and win over fields of the same name from toItem.
  const items = [{ ...toItem(product, units, product.subCategoria), ...benefit.item }];
  analytics().sendEvent(
    'remove_from_cart',
    { screenName, items, ...benefit.event },
    PriorityLevelEvent.LEVEL_2,
  );
}

/** What is told of a product's row in the cart. */
export const lineEvents = {
  tapped: (product: CartProduct) =>
    log().eventCustom({
      action: 'produto',
      description: 'Clicou no produto',
      context: { sku: codeOf(product) },
    }),

  removalAsked: (product: CartProduct) =>
    log().eventCustom({
      action: 'lixeira',
      description: 'Carregou painel "Remover produto"',
      context: { sku: codeOf(product) },
    }),

  quantityChanged(product: CartProduct, qty: number): void {
    const context = { sku: product.sku, skuString: product.skuString, qty };
    log().eventCustom({ action: 'unidade', description: 'Atualizou unidades', context });
    analytics().sendEvent(ANALYTICS_STRINGS.CART.PRODUCT_UPDATE_QTY);
    // From 2 to 5 reports 3 units added, and from 5 to 2 reports 3 removed. The same quantity
    // reports neither, though the log entry and the update event above have gone out.
    if (qty > product.qty) unitsAdded(product, qty - product.qty);
    if (qty < product.qty) unitsRemoved(product, product.qty - qty);
  },

  removed(product: CartProduct): void {
    // The flag is taken out here because it only decides whether the benefit is told; the rest
    // feeds the item below.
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
    // All the row's units count as removed. Without the flag, undefined lets unitsRemoved use its
    // empty default, and the event goes out with no benefit fields.
    unitsRemoved(product, product.qty, benviraShowEvents ? { event, item } : undefined);
    log().eventCustom({
      action: 'lixeira-remover',
      event: 'remover',
      description: 'item removido da cesta',
      context: { sku: codeOf(product) },
    });
  },
};
