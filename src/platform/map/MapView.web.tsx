import type { Map as LeafletMap } from 'leaflet';
import { type ComponentRef, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import { buildEnvironment } from '../buildEnvironment';
import { DrawnMap, type Leaflet } from './DrawnMap';
import { leafletStyles } from './leafletStyles';
import { MapPin } from './MapPin';
import { type MapPosition, type MapRegion, type MapViewProps, withSurroundings } from './mapTypes';

const brazil: MapRegion = { latitude: -15, longitude: -52, latitudeDelta: 40, longitudeDelta: 40 };
const deepest = 17;
const RETRY = 3000;

const toPoint = ({ latitude, longitude }: MapPosition): [number, number] => [latitude, longitude];

const cornersOf = (region: MapRegion): [[number, number], [number, number]] => [
  [region.latitude - region.latitudeDelta / 2, region.longitude - region.longitudeDelta / 2],
  [region.latitude + region.latitudeDelta / 2, region.longitude + region.longitudeDelta / 2],
];

function regionOf(map: LeafletMap): MapRegion {
  const bounds = map.getBounds();
  const { lat: latitude, lng: longitude } = map.getCenter();
  return {
    latitude,
    longitude,
    latitudeDelta: bounds.getNorth() - bounds.getSouth(),
    longitudeDelta: bounds.getEast() - bounds.getWest(),
  };
}

/** Leaflet, once there is a connection to load it with. A phone's map waits for its tiles in the same way. */
async function loadLeaflet(isWanted: () => boolean): Promise<Leaflet | undefined> {
  while (isWanted()) {
    try {
      return await import('leaflet');
    } catch {
      await new Promise(resolve => setTimeout(resolve, RETRY));
    }
  }
  return undefined;
}

function createMap(leaflet: Leaflet, element: HTMLElement, region: MapRegion): LeafletMap {
  const map = leaflet.map(element, { attributionControl: false, zoomControl: false, maxZoom: deepest });
  leaflet.tileLayer(buildEnvironment.MAP_TILES_URL, { maxZoom: deepest }).addTo(map);
  return map.fitBounds(cornersOf(region), { animate: false });
}

/** The browser's stand-in for a phone's map, with pins that are plain buttons. */
export function MapView({
  ref,
  initialRegion = brazil,
  userPosition,
  userPositionTitle = '',
  onReady,
  onRegionChange,
  children,
  ...view
}: MapViewProps) {
  const frame = useRef<ComponentRef<typeof View>>(null);
  const [drawn, setDrawn] = useState<{ leaflet: Leaflet; map: LeafletMap }>();

  const create = useEffectEvent((leaflet: Leaflet, element: HTMLElement) => {
    const map = createMap(leaflet, element, initialRegion);
    map.on('moveend', () => reportRegion(map));
    setDrawn({ leaflet, map });
    return map;
  });
  const reportRegion = useEffectEvent((map: LeafletMap) => onRegionChange?.(regionOf(map)));
  const reportReady = useEffectEvent(() => onReady?.());

  useEffect(() => {
    const element = frame.current as unknown as HTMLElement;
    let map: LeafletMap | undefined;
    let isShown = true;
    const sizes = new ResizeObserver(() => map?.invalidateSize({ pan: false }));
    void loadLeaflet(() => isShown).then(leaflet => {
      if (!isShown || !leaflet) return;
      map = create(leaflet, element);
      sizes.observe(element);
    });
    return () => {
      isShown = false;
      sizes.disconnect();
      map?.remove();
    };
  }, []);

  useEffect(() => {
    if (drawn) reportReady();
  }, [drawn]);

  useImperativeHandle(
    ref,
    () => ({
      fitTo(places, { top, right, bottom, left }) {
        if (places.length === 0) return;
        drawn?.map.fitBounds(withSurroundings(places).map(toPoint), {
          paddingTopLeft: [left, top],
          paddingBottomRight: [right, bottom],
          animate: false,
        });
      },
      moveTo: place => drawn?.map.panTo(toPoint(place)),
      moveToRegion: region => drawn?.map.fitBounds(cornersOf(region)),
    }),
    [drawn],
  );

  return (
    <>
      <style href="leaflet" precedence="default">
        {leafletStyles}
      </style>
      <View {...view} ref={frame} />
      {drawn && (
        <DrawnMap value={drawn}>
          {userPosition && (
            <MapPin coordinate={userPosition} label={userPositionTitle} width={20} height={20}>
              <svg viewBox="0 0 20 20" aria-hidden="true">
                <circle cx="10" cy="10" r="8" fill="#1a73e8" stroke="#fff" strokeWidth="3" />
              </svg>
            </MapPin>
          )}
          {children}
        </DrawnMap>
      )}
    </>
  );
}
