import { type PlaceOrigin, useRefInject } from '@zq-bc/ports';
import type { DeliveryAddress } from '@zq-bc-delivery/business-impl/contracts';

/** Takes an address for the whole app, and closes the sheet of this route. */
export function useChoice(route: string) {
  const place = useRefInject('DeliveryPlace');
  const navigator = useRefInject('Navigator');
  return (address: DeliveryAddress, origin: PlaceOrigin) => {
    place.choose(address, origin);
    navigator.removeFromStack([route]);
  };
}
