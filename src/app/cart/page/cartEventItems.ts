import { idOf } from '~/app/catalogue/shared';
import { dimensionsSellerAnalytics } from '~/app/core/address';
import type { CartItem } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { AccessAvailabilityProvider } from '../region';
import type { CartProduct } from './CartProduct';

/** Who sells the product, and whether its region can get it. */
export function getDimensions(product: CartProduct) {
  const { id, name } = product.seller;
  const [dimension10, dimension16, dimension17] = dimensionsSellerAnalytics(id, name);
  const dimension12 = Container.get(AccessAvailabilityProvider).getDimension12(product);
  return { dimension10, dimension12, dimension16, dimension17 };
}

/** A product as the steps of a purchase name it. */
export const toCheckoutItem = (product: CartProduct) => ({
  item_id: idOf(product),
  item_name: product.name,
  item_category: `${product.categoria}/${product.subCategoria}`,
  item_brand: product.brand,
  quantity: product.qty,
  price: product.price?.value,
  ...getDimensions(product),
});

const noCategories = {
  item_category: null,
  item_category2: null,
  item_category3: null,
  item_category4: null,
  item_category5: null,
};

/** A product as the search service learns of it. */
export const toSearchItem = ({ sku, skuString, unitPrice, qty }: CartItem) => ({
  pid: sku,
  sku: skuString,
  price: unitPrice,
  quantity: qty,
});

/** What `trackEvent` is told of products; `value` is what they are worth. */
export function toPurchaseStep(value: number | null, products: readonly CartProduct[]) {
  return {
    screen_name: '/funil_ecommerce/carrinho/',
    currency: 'BRL',
    value,
    items: products.map(product => ({
      item_id: idOf(product),
      item_name: product.name,
      item_brand: product.brand,
      affiliation: product.seller.name,
      price: product.price?.value,
      quantity: product.qty,
      discount: product.bestPrice?.discountValue,
      ...noCategories,
    })),
  };
}
