import { type PlaceOrigin, useInFront, useRefInject } from '@zq-bc/ports';
import type { DeliveryAddress } from '@zq-bc-delivery/business-impl/contracts';

/**
 * Takes an address for the whole app, and closes the sheet of this route. False when the sheet has gone: then an address
 * that was still looked for is no longer wanted.
 */
export function useChoice(route: string) {
  const place = useRefInject('DeliveryPlace');
  const navigator = useRefInject('Navigator');
  const isInFront = useInFront();
  return (address: DeliveryAddress, origin: PlaceOrigin): boolean => {
    if (!isInFront()) return false;
    place.choose(address, origin);
    navigator.removeFromStack([route]);
    return true;
  };
}
