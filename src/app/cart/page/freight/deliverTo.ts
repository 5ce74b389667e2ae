import { GlobalAddressProvider } from '~/app/core/address';
import { Container } from '~/app/core/container';
import { freightEvents } from '../../freightEvents';
import { AccessAvailabilityProvider } from '../../region';
import { CartPageProvider } from '../CartPageProvider';

/** Takes a postal code that the customer has typed: the whole app moves there, and the cart has new quotes. */
export function deliverTo(zipCode: string): void {
  void Container.get(CartPageProvider).getShippingListAndSellersMarketplace(zipCode);
  if (Container.get(AccessAvailabilityProvider).state.shouldValidateCart) freightEvents.regionChanged();
  if (Container.get(GlobalAddressProvider).isGlobalAddressEnabled()) freightEvents.addressChanged(zipCode);
}
