import { dimensionsSellerAnalytics } from '~/app/core/address';
import { catalogueParts } from '../CatalogueParts';
import type { Product } from '../Product';

const hasStock = ({ availability }: Product) => (availability?.hasStock ? 'Sim' : 'Não');

/** What the events of the app's own analytics say of a product; each event adds what it also tells. */
export function toProductItem(product: Product) {
  const { seller, subCategoria } = product;
  const [dimension10, dimension16, dimension17] = dimensionsSellerAnalytics(seller?.id, seller?.name);
  return {
    item_id: product.skuString,
    item_name: product.name,
    item_category: subCategoria,
    item_brand: product.brand,
    dimension3: subCategoria,
    dimension4: hasStock(product),
    dimension10,
    dimension16,
    dimension17,
  };
}

/** The item with the product's whole category. */
export const formatAnalyticsProductItems = ({ product }: { product: Product }) => ({
  ...toProductItem(product),
  item_category: `${product.categoria}/${product.subCategoria}`,
  price: product.price?.value,
  dimension3: `${product.categoria}|${product.subCategoria}`,
});

/** Whether a product that only some regions get can be had; lists don't ask for its region. */
export const getListAvailability = (product: Product) =>
  catalogueParts.state.availability.getDimension12(product, true);

/** An item of a list that the customer sees. */
export const toSeenItem = (product: Product, index: number) => ({
  ...toProductItem(product),
  price: product.price?.value,
  index,
  dimension3: product.categoria,
  dimension12: getListAvailability(product),
});
