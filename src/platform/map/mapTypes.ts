import type { ReactNode, Ref } from 'react';
import type { ViewProps } from 'react-native';

export interface MapPosition {
  latitude: number;
  longitude: number;
}

/** What a map shows: its centre, and how many degrees it spans. */
export interface MapRegion extends MapPosition {
  latitudeDelta: number;
  longitudeDelta: number;
}

export interface MapMargins {
  top: number;
  right: number;
  bottom: number;
  left: number;
}

/** Moves the camera of a map that has reported `onReady`. */
export interface MapCamera {
  /** Shows all these places at once, with room in points around them; not animated. */
  fitTo(places: MapPosition[], margins: MapMargins): void;
  /** Glides to a new centre; the zoom stays. */
  moveTo(place: MapPosition): void;
  /** Glides until the region fills the map. */
  moveToRegion(region: MapRegion): void;
}

export interface MapViewProps
  extends Pick<ViewProps, 'style' | 'onLayout' | 'testID' | 'accessibilityLabel'> {
  ref?: Ref<MapCamera>;
  initialRegion?: MapRegion;
  /** Where the customer is. A phone's map follows them by itself from there on. */
  userPosition?: MapPosition;
  /** What the mark at the customer's position is called. */
  userPositionTitle?: string;
  onReady?: () => void;
  /** After every move of the camera, whoever made it. */
  onRegionChange?: (region: MapRegion) => void;
  /** The pins. */
  children?: ReactNode;
}

export interface MapPinProps {
  coordinate: MapPosition;
  /** Names the pin for screen readers. */
  label: string;
  /** Lies above the others. */
  selected?: boolean;
  onPress?: () => void;
  /** The drawing's size in points. The middle of its lower edge points to the place. */
  width: number;
  height: number;
  children: ReactNode;
}

const AROUND = 0.002;

/** A single place would otherwise be shown at the deepest zoom there is. */
export const withSurroundings = (places: MapPosition[]): MapPosition[] =>
  places.flatMap(({ latitude, longitude }) => [
    { latitude: latitude - AROUND, longitude: longitude - AROUND },
    { latitude: latitude + AROUND, longitude: longitude + AROUND },
  ]);
