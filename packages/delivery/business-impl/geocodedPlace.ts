/** What the geocoding service says of a position. */
export interface GeocodedPlace {
  address_components: readonly { types: string[]; long_name: string; short_name: string }[];
}

/** A part of the address; empty when the service doesn't know it. */
export const partOf = ({ address_components: parts }: GeocodedPlace, type: string, isShort = false): string =>
  parts.find(({ types }) => types.includes(type))?.[isShort ? 'short_name' : 'long_name'] ?? '';

/** The address as this country writes it. */
export const toAddressFields = (place: GeocodedPlace) => ({
  name: partOf(place, 'route'),
  street: partOf(place, 'route'),
  district: partOf(place, 'sublocality'),
  city: partOf(place, 'administrative_area_level_2'),
  state: partOf(place, 'administrative_area_level_1'),
  uf: partOf(place, 'administrative_area_level_1', true),
  zipCode: partOf(place, 'postal_code'),
});
