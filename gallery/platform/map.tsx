/*
 * Shows a map with three pins, of which one is chosen, and writes the map's centre beneath it. A
 * press on a pin changes the choice and moves the camera there; the map's own movements come back
 * through onRegionChange. The same list of places feeds the pins and the first fit of the camera.
 */
import { useRef, useState } from 'react';
import { Text, View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { type MapCamera, MapPin, type MapRegion, MapView } from '~/platform/map';

const places = [
  { name: 'Bela Vista', latitude: -23.5614, longitude: -46.6559 },
  { name: 'Centro', latitude: -23.5505, longitude: -46.6333 },
  { name: 'Vila Nova', latitude: -23.572, longitude: -46.6433 },
];
const around = { top: 64, right: 32, bottom: 32, left: 32 };

function Pins() {
  // Null until the map is mounted, hence the optional calls on it.
  const camera = useRef<MapCamera>(null);
  const [chosen, choose] = useState(0);
  // Undefined until the map first reports a region, so the text below starts out empty.
  const [region, setRegion] = useState<MapRegion>();
  return (
    <View>
      <MapView
        ref={camera}
        style={{ height: 400 }}
        userPosition={{ latitude: -23.566, longitude: -46.64 }}
        userPositionTitle="Você está aqui"
        onReady={() => camera.current?.fitTo(places, around)}
        onRegionChange={setRegion}
      >
        {places.map((place, index) => (
          <MapPin
            key={place.name}
            coordinate={place}
            label={place.name}
            selected={index === chosen}
            width={40}
            height={40}
            onPress={() => {
              choose(index);
              camera.current?.moveTo(place);
            }}
          >
            <AssetImage value={`icon.custom.newStorePin${index === chosen ? 'Selected' : ''}`} height={40} />
          </MapPin>
        ))}
      </MapView>
      <Text>{region && `${region.latitude.toFixed(4)} ${region.longitude.toFixed(4)}`}</Text>
    </View>
  );
}

export const map = { Pins };
