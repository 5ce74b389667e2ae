import { CartProvider, findCartItem } from '~/app/core/cart';
import { useContainer } from '~/app/core/StateContainer';
import { SubscriptionCartProvider } from './cart/SubscriptionCartProvider';

/** Marks a product of the cart that comes again, with its units where those aren't as many as are bought now. */
export function useSubscriptionMark(product: { sku: number; skuString: string }) {
  const units = useContainer(
    SubscriptionCartProvider,
    ({ items }) => items.find(({ sku }) => sku === product.skuString)?.quantity,
  );
  const inCart = useContainer(
    CartProvider,
    ({ simpleProductList }) => findCartItem(simpleProductList, product)?.qty,
  );
  return { isSignedProduct: units !== undefined, unitsPerDelivery: units === inCart ? undefined : units };
}
