import { View } from 'react-native';
import type { Position, Store } from '../Store';
import { StoreAddress } from './StoreAddress';
import { StoreName } from './StoreName';
import { StoreSchedule } from './StoreSchedule';

export interface StoreInfoProps {
  store: Store;
  userLocation?: Position | null;
  /** On a card of the map, not in the list */
  isCard?: boolean;
  /** Keeps the address on one line. */
  shortText?: boolean;
}

/** Where a store is, what it is called and whether it is open. */
export const StoreInfo = (props: StoreInfoProps) => (
  <View style={{ gap: 4 }}>
    <StoreAddress {...props} />
    <StoreName {...props} />
    <StoreSchedule {...props} />
  </View>
);
