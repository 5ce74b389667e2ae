import { toMapPosition } from '@zq-bc/ports';
import type { MapPosition } from '~/platform/map';
import type { Position } from '../Store';

/** What a map needs of a store. */
export interface PlacedStore {
  id: string | number;
  name?: string | null;
  location?: Position | null;
  hasCompleteStock?: boolean | null;
}

export const getStoresLocations = (stores: readonly PlacedStore[]): MapPosition[] =>
  stores.flatMap(({ location }) => toMapPosition(location) ?? []);
