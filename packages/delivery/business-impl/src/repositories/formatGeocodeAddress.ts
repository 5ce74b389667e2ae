/*
 * Builds a delivery address from a geocoded place. The defaults are spread first, so that a field
 * that toAddressFields gives replaces its default.
 */
import { type DeliveryAddress, type GeocodedPlace, toAddressFields } from '../../contracts';

const unknown = { id: '', streetType: '', number: '', complement: '', phone: '', isDefault: false };

export const formatGeocodeAddress = (place: GeocodedPlace): DeliveryAddress => ({
  ...unknown,
  ...toAddressFields(place),
});
