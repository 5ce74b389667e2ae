import type { PlacesMapProps } from '@zq-bc/ports';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Localized } from '~/app/core/texts';
import { StoreMarker } from '~/app/stores/shared';
import { type MapCamera, MapView } from '~/platform/map';

const around = { top: 80, right: 40, bottom: 40, left: 40 };

/** The map for packages: places as pins, and one of them chosen. */
export default function PlacesMap({ places, chosenId, userPosition, onPress }: PlacesMapProps) {
  const camera = useRef<MapCamera>(null);
  const [isReady, setReady] = useState(false);
  const all = JSON.stringify(places);
  const showChosen = useEffectEvent(() => {
    const chosen = places.find(({ id }) => id === chosenId);
    if (chosen) camera.current?.moveTo(chosen);
  });

  useEffect(() => {
    if (isReady) camera.current?.fitTo(JSON.parse(all), around);
  }, [isReady, all]);
  useEffect(() => {
    if (isReady && chosenId) showChosen();
  }, [isReady, chosenId]);

  return (
    <MapView
      ref={camera}
      style={{ flex: 1 }}
      accessibilityLabel={Localized.strings.stores.map.title}
      userPosition={userPosition}
      userPositionTitle={Localized.strings.storesList.map.myLocation}
      onReady={() => setReady(true)}
    >
      {places.map(place => (
        <StoreMarker
          key={place.id}
          coordinate={place}
          label={place.name}
          selected={place.id === chosenId}
          onPress={() => onPress(place.id)}
        />
      ))}
    </MapView>
  );
}
