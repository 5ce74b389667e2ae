import { BenviraProvider } from '~/app/benefits';
import type { Product } from '~/app/catalogue';
import { idOf } from '~/app/catalogue/shared';
import { ANALYTICS_STRINGS, AnalyticsService } from '~/app/core/analytics';
import { Container } from '~/app/core/container';

const { ADD_CART, SHOWCASE } = ANALYTICS_STRINGS.BENVIRA.PRODUCT;

const benviraAddProductEventParams = (product: Product) => ({
  eventCategory: 'benvira',
  eventAction: 'adicionou',
  item: {
    item_id: idOf(product),
    item_name: product.name,
    item_category: `${product.categoria}/${product.subCategoria}`,
    item_brand: product.brand,
    price: product.price?.value,
  },
});

function send(name: string, product: Product, params: object): void {
  if (!Container.get(BenviraProvider).isBenviraProductEligible(product)) return;
  Container.get(AnalyticsService).sendEvent(name, { ...benviraAddProductEventParams(product), ...params });
}

/** What becomes of a product that the customer's benefit card makes cheaper. */
export const benefitEvents = {
  clicked: (product: Product, screenName?: string) =>
    send(SHOWCASE.ADD_CART_CLICK, product, { screenName, eventLabel: 'vitrine_carrinho' }),
  added: (product: Product) => send(ADD_CART.SUCCESS, product, { eventLabel: 'sucesso_adicionar_cart' }),
  failed: (product: Product) => send(ADD_CART.ERROR, product, { eventLabel: 'erro_adicionar_cart' }),
};
