import type { MapPosition } from '~/platform/map';
import type { Position } from '../Store';

/** What a map needs of a store. Some systems write a decimal comma. */
export interface PlacedStore {
  id: string | number;
  name?: string | null;
  location?: Position | null;
  hasCompleteStock?: boolean | null;
}

const toNumber = (degrees: string | number) =>
  degrees === '' ? Number.NaN : Number(String(degrees).replace(',', '.'));

/** A place in numbers; nothing when it isn't known. */
export function toMapPosition(place?: Position | null): MapPosition | undefined {
  if (!place) return undefined;
  const position = { latitude: toNumber(place.latitude), longitude: toNumber(place.longitude) };
  return Number.isNaN(position.latitude + position.longitude) ? undefined : position;
}

export const getStoresLocations = (stores: readonly PlacedStore[]): MapPosition[] =>
  stores.flatMap(({ location }) => toMapPosition(location) ?? []);
