export { DetailScreen } from './screens/DetailScreen';
export { FilterScreen } from './screens/FilterScreen';
export { StoreScreen } from './screens/StoreScreen';
