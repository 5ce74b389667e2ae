import { isThermolabile } from '@zq-bc-delivery/business-impl/contracts';
import { sellerIsZQ } from '~/app/core/address';
import { CartProvider, type CartState } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { useContainer } from '~/app/core/StateContainer';
import { canPickUp, useCanPickUp } from '~/app/subscriptions';

const hasCooledProduct = ({ cart }: CartState): boolean =>
  cart?.products.some(product => sellerIsZQ(product.seller.id) && isThermolabile(product)) ?? false;

/**
 * Whether the own stores bring nothing home: what has to stay cool is only handed out there, and all else of theirs with it.
 * Where they may not hand it out, it comes home, or nothing could be bought.
 */
export const isDeliveryDisabled = (): boolean =>
  canPickUp() && hasCooledProduct(Container.get(CartProvider).state);

/** The same, followed. */
export function useDisabledDelivery(): boolean {
  const isCooled = useContainer(CartProvider, hasCooledProduct);
  return useCanPickUp() && isCooled;
}

/** Whether a seller brings anything home. Partners do so in any case. */
export const canDeliver = (sellerId: string, disabledDelivery: boolean): boolean =>
  !disabledDelivery || !sellerIsZQ(sellerId);
