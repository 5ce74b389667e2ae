export { PlacedContainer } from './PlacedContainer';
export { PlaceProvider } from './PlaceProvider';
export { type BranchStockPair, PriceProvider } from './PriceProvider';
export { useRegion } from './useRegion';
