/** What pages of other features build with; it loads with the first of them. */
export * as storeActions from './buttons/storeActions';
export { StoreComponent } from './card/StoreComponent';
export { StoreIsOpen } from './card/StoreIsOpen';
export { AnimatedToast } from './filter/AnimatedToast';
export { PDFViewer } from './flyer/PDFViewer';
export { distanceText } from './info/distanceText';
export { StoreDistance } from './info/StoreDistance';
export { CardMap } from './map/CardMap';
export { CurrentLocation } from './map/CurrentLocation';
export { getStoresLocations, type PlacedStore } from './map/positions';
export { RefreshStoresButton } from './map/RefreshStoresButton';
export { StoreCardListView } from './map/StoreCardListView';
export { StoreMapCard } from './map/StoreMapCard';
export { StoreMarker } from './map/StoreMarker';
