export { AccessAvailabilityProvider } from './AccessAvailabilityProvider';
export type { RegionalProduct } from './regionalProducts';
