import type { Product } from '~/app/catalogue';
import { getDiscountAmount } from '~/app/catalogue/shared';
import { AnalyticsService } from '~/app/core/analytics';
import { Container } from '~/app/core/container';

const unknown = 'nao disponivel';

function send(name: string, product: Product, index = 0, quantity = 1): void {
  const price = product.price?.value ?? 0;
  Container.get(AnalyticsService).sendEvent(name, {
    screen_name: '/home/',
    currency: 'BRL',
    value: (price * quantity).toFixed(2),
    items: [
      {
        item_id: product.sku,
        index: index.toFixed(0),
        item_name: product.name,
        affiliation: product.seller?.name,
        discount: getDiscountAmount(product).toFixed(2),
        item_brand: product.brand,
        item_category: unknown,
        item_category2: unknown,
        item_category3: unknown,
        item_category4: unknown,
        item_category5: unknown,
        price: product.price?.value,
        quantity,
        item_list_name: 'minha farmacia compre novamente',
        item_list_id: 'vitrine',
        item_affiliate_party: '1p',
      },
    ],
  });
}

type Report = (product: Product, index?: number, quantity?: number) => void;

/** The events of the home's carousel of what the customer buys again and again. */
export const AnalyticsAddCartComplete = (): { addCart: Report; removeFromCart: Report } => ({
  addCart: (...change) => send('add_to_cart', ...change),
  removeFromCart: (...change) => send('remove_from_cart', ...change),
});
