import { toMapPosition } from '@zq-bc/ports';
import { calculateDistance } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import type { Position } from '../Store';

/** How far a store is from the customer; nothing when either place isn't known. */
export function distanceText(from?: Position | null, to?: Position | null): string | undefined {
  const start = toMapPosition(from);
  const end = toMapPosition(to);
  if (!start || !end) return undefined;
  const metres = calculateDistance(start.latitude, start.longitude, end.latitude, end.longitude);
  return Localized.strings.storesList.distance(metres);
}
