import { CartProvider, type CartState } from '~/app/cart';
import { Container } from '~/app/core/container';
import type { RequestFailure } from '~/app/core/graphql';
import { Localized } from '~/app/core/texts';

type Products = NonNullable<CartState['cart']>['products'];

/**
 * What to tell a customer whose order was refused because prices or stock have changed since they saw the cart; nothing
 * when it failed otherwise. The cart has been asked for again, and `ordered` is what was in it before.
 */
export function describeCartChange(failure: RequestFailure, ordered: Products = []): string | undefined {
  const { cart } = Container.get(CartProvider).state;
  const { newPrice, soldOut, soldOutOf } = Localized.strings.checkout.cartChanged;
  switch (failure.graphQLErrors[0]?.extensions?.exception?.internal_code) {
    case 'PRICE_CHANGED':
      return newPrice;
    case 'PRODUCT_SOLD_OUT': {
      const gone = ordered.filter(({ sku }) => !cart?.products.some(other => other.sku === sku));
      return gone.length ? soldOutOf(gone.map(({ name }) => name).join(', ')) : soldOut;
    }
    default:
      return undefined;
  }
}
