import { useEffect, useEffectEvent } from 'react';
import { sellerIsZQ } from '~/app/core/address';
import type { Delivery } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { useContainer } from '~/app/core/StateContainer';
import { CheckoutPageProvider } from '../page/CheckoutPageProvider';
import { useIsAddressPlain } from '../page/useCheckout';

/** Chooses once a visit what the customer has chosen with their medicine already; only the own stores sell those. */
export function useInitialDelivery(
  sellerId: string,
  options: readonly Delivery[] = [],
  choose: (delivery: Delivery) => void,
): void {
  const isPlain = useIsAddressPlain();
  const type = useContainer(CheckoutPageProvider, state => state.initialDelivery);
  const delivery = sellerIsZQ(sellerId) ? options.find(option => option.type === type) : undefined;
  const isReady = isPlain && delivery !== undefined;
  const goOn = useEffectEvent(() => {
    const visit = Container.get(CheckoutPageProvider);
    // The own sellers share the choice.
    if (!delivery || !visit.state.initialDelivery) return;
    visit.setState({ initialDelivery: undefined });
    choose(delivery);
  });
  useEffect(() => {
    if (isReady) goOn();
  }, [isReady]);
}
