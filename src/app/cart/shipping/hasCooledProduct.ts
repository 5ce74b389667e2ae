import { isThermolabile } from '@zq-bc-delivery/business-impl/contracts';
import { sellerIsZQ } from '~/app/core/address';
import type { CartState } from '~/app/core/cart';

/**
 * Whether the cart holds what has to stay cool, which the own stores only hand out themselves. Their other products wait
 * there with it, since all of theirs reach the customer in one way.
 */
export const hasCooledProduct = ({ cart }: Pick<CartState, 'cart'>): boolean =>
  cart?.products.some(product => sellerIsZQ(product.seller.id) && isThermolabile(product)) ?? false;
