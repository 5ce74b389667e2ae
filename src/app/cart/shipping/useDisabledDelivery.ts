import { isThermolabile } from '@zq-bc-delivery/business-impl/contracts';
import { sellerIsZQ } from '~/app/core/address';
import { CartProvider } from '~/app/core/cart';
import { useContainer } from '~/app/core/StateContainer';
import { useCanPickUp } from '~/app/subscriptions';

/**
 * Whether the own stores bring nothing home: what has to stay cool is only handed out there, and all else of theirs with it.
 * Where they may not hand it out, it comes home, or nothing could be bought.
 */
export function useDisabledDelivery(): boolean {
  const isCooled = useContainer(CartProvider, ({ cart }) =>
    cart?.products.some(product => sellerIsZQ(product.seller.id) && isThermolabile(product)),
  );
  return useCanPickUp() && Boolean(isCooled);
}
