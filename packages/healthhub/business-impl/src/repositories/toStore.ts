import { toMapPosition } from '@zq-bc/ports';
import { type AppointmentSubsidiary, formatCity, type HealthHubStore } from '../../contracts';

export function toStore(subsidiary: AppointmentSubsidiary): HealthHubStore {
  const { id, name, address, location, fullTime, schedule, isStoreNotSelectable } = subsidiary;
  const street = [address?.street, address?.number].filter(Boolean).join(', ');
  return {
    ...{ id, fullTime, schedule, isStoreNotSelectable },
    value: name,
    address: [street, address?.district].filter(Boolean).join(' - '),
    street: address?.street ?? '',
    city: formatCity(address),
    ...toMapPosition(location),
  };
}
