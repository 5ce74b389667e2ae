import type { HealthHubStore } from '../../records';

interface StoreRecord {
  id: string;
  name: string;
  address: { street: string; number: string; district: string } | null;
  location: { latitude: string; longitude: string } | null;
}

/** Some coordinates come with a decimal comma. */
const toNumber = (degrees: string) => Number(degrees.replace(',', '.'));

export function toStore({ id, name, address, location }: StoreRecord): HealthHubStore {
  const street = [address?.street, address?.number].filter(Boolean).join(', ');
  return {
    id,
    name,
    address: [street, address?.district].filter(Boolean).join(' - '),
    location: location
      ? { latitude: toNumber(location.latitude), longitude: toNumber(location.longitude) }
      : undefined,
  };
}
