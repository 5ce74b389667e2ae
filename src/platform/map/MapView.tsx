import { useImperativeHandle, useRef } from 'react';
import NativeMap from 'react-native-maps';
import { type MapViewProps, withSurroundings } from './mapTypes';

/** The phone's own map. */
export function MapView({
  ref,
  userPosition,
  userPositionTitle,
  onReady,
  onRegionChange,
  ...view
}: MapViewProps) {
  const map = useRef<NativeMap>(null);
  useImperativeHandle(ref, () => ({
    fitTo(places, edgePadding) {
      if (places.length > 0)
        map.current?.fitToCoordinates(withSurroundings(places), { edgePadding, animated: false });
    },
    moveTo: center => map.current?.animateCamera({ center }),
    moveToRegion: region => map.current?.animateToRegion(region),
  }));

  return (
    <NativeMap
      {...view}
      ref={map}
      showsUserLocation={Boolean(userPosition)}
      userLocationAnnotationTitle={userPositionTitle}
      showsMyLocationButton={false}
      toolbarEnabled={false}
      onMapReady={onReady}
      onRegionChangeComplete={onRegionChange}
    />
  );
}
