import type { Store as StoreRecord } from '~/app/data/graphql/operations.generated';

export type Store = StoreRecord;

/** A device's position is text, a map's is numbers. */
export interface Position {
  latitude: string | number;
  longitude: string | number;
}
