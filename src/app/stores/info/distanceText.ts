import { calculateDistance } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import type { Position, Store } from '../Store';

/** How far a store is from the customer; nothing when either place isn't known. */
export function distanceText(from?: Position | null, to?: Store['location']): string | undefined {
  if (!from || !to) return undefined;
  const places = [from.latitude, from.longitude, to.latitude, to.longitude];
  const [latitude1, longitude1, latitude2, longitude2] = places.map(degrees =>
    degrees === '' ? Number.NaN : Number(degrees),
  ) as [number, number, number, number];
  const metres = calculateDistance(latitude1, longitude1, latitude2, longitude2);
  return Number.isNaN(metres) ? undefined : Localized.strings.storesList.distance(metres);
}
