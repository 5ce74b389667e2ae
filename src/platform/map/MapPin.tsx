import { useEffect, useState } from 'react';
import { Marker } from 'react-native-maps';
import type { MapPinProps } from './mapTypes';

/** Until a changed drawing is on the map for certain */
const DRAWN = 500;

/** A drawing that stands on a place of the map. */
export function MapPin({ coordinate, label, selected, onPress, width, height, children }: MapPinProps) {
  // Android shows a copy of the drawing, and copies it again and again for as long as it is told to.
  const [drawn, setDrawn] = useState<unknown>();
  useEffect(() => {
    const timer = setTimeout(() => setDrawn(children), DRAWN);
    return () => clearTimeout(timer);
  }, [children]);

  return (
    <Marker
      coordinate={coordinate}
      accessibilityLabel={label}
      zIndex={selected ? 1 : 0}
      tracksViewChanges={drawn !== children}
      centerOffset={{ x: 0, y: -height / 2 }}
      style={{ width, height }}
      onPress={onPress}
    >
      {children}
    </Marker>
  );
}
