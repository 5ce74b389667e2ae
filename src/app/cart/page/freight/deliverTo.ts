import { GlobalAddressProvider } from '~/app/core/address';
import { Container } from '~/app/core/container';
import { deliveryEvents } from '../../deliveryEvents';
import { AccessAvailabilityProvider } from '../../region';
import { CartPageProvider } from '../CartPageProvider';

/** Takes a postal code that the customer has typed: the whole app moves there, and the cart has new quotes. */
export function deliverTo(zipCode: string): void {
  void Container.get(CartPageProvider).getShippingListAndSellersMarketplace(zipCode);
  if (Container.get(AccessAvailabilityProvider).state.shouldValidateCart) deliveryEvents.regionChanged();
  if (Container.get(GlobalAddressProvider).isGlobalAddressEnabled()) deliveryEvents.addressChanged(zipCode);
}
