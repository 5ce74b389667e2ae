import type { Position } from '../services/phone';

interface Place {
  latitude: string | number;
  longitude: string | number;
}

/** Some systems write a decimal comma. */
const toNumber = (degrees: string | number) =>
  degrees === '' ? Number.NaN : Number(String(degrees).replace(',', '.'));

/** A place in numbers; nothing when it isn't known. */
export function toMapPosition(place?: Place | null): Position | undefined {
  if (!place) return undefined;
  const position = { latitude: toNumber(place.latitude), longitude: toNumber(place.longitude) };
  return Number.isNaN(position.latitude + position.longitude) ? undefined : position;
}
