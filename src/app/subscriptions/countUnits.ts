import { CartProvider, findCartItem } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { SubscriptionFlags } from './SubscriptionFlags';
import type { SubscriptionFlowParams } from './SubscriptionFlowParams';

interface Units extends Pick<SubscriptionFlowParams, 'from'> {
  product: Pick<SubscriptionFlowParams['product'], 'sku' | 'skuString' | 'qty'>;
}

/** How many units the cart has, and how many the subscription brings into it. */
export function countUnits({ product, from }: Units): { inCart: number; added: number } {
  const inCart = findCartItem(Container.get(CartProvider).state.simpleProductList, product)?.qty ?? 0;
  if (from !== 'PDP') return { inCart, added: 0 };
  // Where the product's page asks for no quantity, it subscribes the units that are there.
  const isChosen = Container.get(SubscriptionFlags).state.showPdpSubscriptionPrice;
  return { inCart, added: isChosen ? product.qty : Math.max(0, product.qty - inCart) };
}
