import { clock } from '@zq-bc/ports';
import { useState } from 'react';
import { Container } from '~/app/core/container';
import type { Address } from '~/app/core/session';
import { SubscriptionCartProvider } from '../cart/SubscriptionCartProvider';
import type { SubscriptionFlowParams } from '../SubscriptionFlowParams';

const MONTHLY = 30;
/** The week in which the first order is made; the month's last days belong to the fourth. */
const thisWeek = () => Math.min(4, Math.ceil(clock.now().getDate() / 7));

/** How much of a product comes again, when and where; at first as it is subscribed already. */
export function useDeliveryChoice({ product }: SubscriptionFlowParams) {
  const [item] = useState(() => Container.get(SubscriptionCartProvider).getItem(String(product.sku)));
  const quantity = item?.quantity ?? product.qty;
  const [period, setPeriod] = useState(item?.period ?? thisWeek());
  const [frequency, setFrequency] = useState(item?.frequency ?? MONTHLY);
  const [address, setAddress] = useState<Address>();

  /** The address on show is where the order sends the subscription. */
  function keepAddress() {
    const cart = Container.get(SubscriptionCartProvider);
    if (address && !cart.getAddress()?.zipCode) cart.setAddress(address);
  }
  return { item, quantity, period, setPeriod, frequency, setFrequency, address, setAddress, keepAddress };
}

export type DeliveryChoice = ReturnType<typeof useDeliveryChoice>;
