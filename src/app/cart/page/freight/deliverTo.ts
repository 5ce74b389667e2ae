import { GlobalAddressProvider } from '~/app/core/address';
import { Container } from '~/app/core/container';
import { AccessAvailabilityProvider } from '../../region';
import { ShippingProvider } from '../../shipping';
import { CartPageProvider } from '../CartPageProvider';
import { freightEvents } from './freightEvents';

/** Quotes shipping for a postal code that the customer has typed, and selects its address for the whole app. */
export function deliverTo(zipCode: string): void {
  const shipping = Container.get(ShippingProvider);
  const selection = Container.get(GlobalAddressProvider);
  selection.setState({ submitZipCode: true });
  void shipping.getAddressByZipCode(zipCode);
  void Container.get(CartPageProvider).getShippingListAndSellersMarketplace(zipCode);
  shipping.setState({ zipCode });
  if (Container.get(AccessAvailabilityProvider).state.shouldValidateCart) freightEvents.regionChanged();
  if (selection.isGlobalAddressEnabled()) freightEvents.addressChanged(zipCode);
}
