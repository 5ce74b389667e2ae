import { memo } from 'react';
import { AssetImage } from '~/app/components/asset-image';
import { Localized } from '~/app/core/texts';
import { MapPin, type MapPosition } from '~/platform/map';

interface StoreMarkerProps {
  coordinate: MapPosition;
  /** What the pin is called, such as the store's name */
  label?: string;
  selected?: boolean;
  hasCompleteStock?: boolean | null;
  /** The pin also tells whether the store has all products. */
  fromNewBuyAndPickup?: boolean;
  onPress?: () => void;
}

function pictureOf({ selected, hasCompleteStock, fromNewBuyAndPickup }: StoreMarkerProps): string {
  if (!fromNewBuyAndPickup || hasCompleteStock)
    return selected ? 'icon.custom.newStorePinSelected' : 'icon.custom.newStorePin';
  return selected
    ? 'icon.custom.newStorePinWithoutStockSelected'
    : 'icon.custom.newStorePinWithoutStockNotSelected';
}

const HEIGHT = 48;
const WIDTH = 40;

/** A store's pin on a map. */
export const StoreMarker = memo(function StoreMarker(props: StoreMarkerProps) {
  const { coordinate, label = Localized.strings.stores.map.store, selected, onPress } = props;
  return (
    <MapPin
      coordinate={coordinate}
      label={label}
      selected={selected}
      width={WIDTH}
      height={HEIGHT}
      onPress={onPress}
    >
      <AssetImage value={pictureOf(props)} height={HEIGHT} />
    </MapPin>
  );
});
