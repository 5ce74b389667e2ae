import { CartProvider, type CartState } from '~/app/cart';
import { Container } from '~/app/core/container';
import { Localized } from '~/app/core/texts';

type Products = NonNullable<CartState['cart']>['products'];

const list = (products: Products, figureOf: (product: Products[number]) => number) =>
  products
    .map(product => `${product.skuString}: ${figureOf(product)}`)
    .sort()
    .join();

/** What to tell a customer whose cart has other contents or prices than those they saw; nothing when it is the same. */
export function describeCartChange(seen: Products = []): string | undefined {
  const { cart, message } = Container.get(CartProvider).state;
  const { newPrice, other } = Localized.strings.checkout.cartChanged;
  const now = cart?.products ?? [];
  if (list(seen, ({ qty }) => qty) !== list(now, ({ qty }) => qty)) return message || other;
  const isSamePrice =
    list(seen, ({ totalPrice }) => totalPrice.value) === list(now, ({ totalPrice }) => totalPrice.value);
  return isSamePrice ? undefined : newPrice;
}
