import { memo } from 'react';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { BodySecondary } from '~/app/components/typography';
import type { Position, Store } from '../Store';
import { distanceText } from './distanceText';

interface StoreDistanceProps {
  userLocation?: Position | null;
  location?: Store['location'];
  showIcon?: boolean;
}

/** How far a store is; nothing when a place isn't known. */
export const StoreDistance = memo(function StoreDistance(props: StoreDistanceProps) {
  const { userLocation, location, showIcon = true } = props;
  const distance = distanceText(userLocation, location);
  if (!distance) return null;
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 4 }}>
      {showIcon && <AssetImage value="icon.atomic.gps" size="xxsmall" type="gray" />}
      <BodySecondary>{distance.replace(' ', '')}</BodySecondary>
    </View>
  );
});
