import type { DeliveryAddress } from '../../contracts';

export interface GeocodeResult {
  address_components: { types: string[]; long_name: string; short_name: string }[];
}

export function formatGeocodeAddress({ address_components: parts }: GeocodeResult): DeliveryAddress {
  const find = (type: string, name: 'long_name' | 'short_name' = 'long_name') =>
    parts.find(({ types }) => types.includes(type))?.[name] ?? '';
  const street = find('route');
  return {
    id: '',
    name: street,
    street,
    streetType: '',
    number: '',
    complement: '',
    phone: '',
    district: find('sublocality'),
    city: find('administrative_area_level_2'),
    state: find('administrative_area_level_1'),
    uf: find('administrative_area_level_1', 'short_name'),
    zipCode: find('postal_code'),
    isDefault: false,
  };
}
