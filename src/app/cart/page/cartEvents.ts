import { idOf } from '~/app/catalogue/shared';
import { ANALYTICS_STRINGS, AnalyticsService, sendAttributionEvent } from '~/app/core/analytics';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { getCartTotalPrice } from '~/app/core/format';
import { LinxImpulseService, SearchProvider } from '~/app/core/search';
import type { CartFragment } from '~/app/data/graphql/operations.generated';
import { trackEvent } from '~/app/payment/shared';
import type { CartProduct } from './CartProduct';
import { CART_SCREEN, getDimensions, toCheckoutItem, toPurchaseStep, toSearchItem } from './cartEventItems';

const screenName = CART_SCREEN;
const send = (name: string, params: object) => Container.get(AnalyticsService).sendEvent(name, params);

/** What the services that count purchases and searches hear of the cart page. */
export const cartEvents = {
  opened(cart: CartFragment): void {
    const { products } = cart;
    const joined = (select: (product: CartProduct) => string | number | undefined) =>
      products.map(product => select(product) ?? '').join();
    if (products.length) {
      trackEvent('view_cart', toPurchaseStep(getCartTotalPrice(cart, [], true).value || null, products));
    }
    send('screen_view', { screenName: ANALYTICS_STRINGS.SUBSCRIPTION.CART.SUBCRIBE_PRODUCT.SCREEN_NAME });
    send('begin_checkout', { screenName, checkout_step: 1, items: products.map(toCheckoutItem) });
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

  selectProductEvent(product: CartProduct): void {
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
    send('select_content', { screenName, item_list_name: 'Carrinho de compra', items: [item] });
  },
};
