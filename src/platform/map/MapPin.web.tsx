import type { Marker } from 'leaflet';
import { type MouseEvent, use, useEffect, useState } from 'react';
import { createPortal } from 'react-dom';
import { DrawnMap } from './DrawnMap';
import type { MapPinProps } from './mapTypes';

/** A button that stands on a place of the map. */
export function MapPin({ coordinate, label, selected, onPress, width, height, children }: MapPinProps) {
  const { leaflet, map } = use(DrawnMap);
  const { latitude, longitude } = coordinate;
  const [place] = useState(() => document.createElement('div'));
  const [marker, setMarker] = useState<Marker>();

  useEffect(() => {
    const icon = leaflet.divIcon({
      html: place,
      className: '',
      iconSize: [width, height],
      iconAnchor: [width / 2, height],
    });
    const added = leaflet.marker([latitude, longitude], { icon, interactive: false, keyboard: false });
    setMarker(added.addTo(map));
    return () => void added.remove();
  }, [leaflet, map, place, latitude, longitude, width, height]);

  useEffect(() => {
    marker?.setZIndexOffset(selected ? 1000 : 0);
  }, [marker, selected]);

  const press = (event: MouseEvent) => {
    // A drag of the map that began on the pin ends on it too. The keyboard's clicks have no count.
    const { moved } = map.dragging as unknown as { moved(): boolean };
    if (event.detail === 0 || !moved.call(map.dragging)) onPress?.();
  };
  return createPortal(
    onPress ? (
      <button type="button" aria-label={label} aria-pressed={selected} onClick={press}>
        {children}
      </button>
    ) : (
      <div role="img" aria-label={label}>
        {children}
      </div>
    ),
    place,
  );
}
