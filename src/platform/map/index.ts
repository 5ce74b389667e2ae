export { MapPin } from './MapPin';
export { MapView } from './MapView';
export type {
  MapCamera,
  MapMargins,
  MapPinProps,
  MapPosition,
  MapRegion,
  MapViewProps,
} from './mapTypes';
