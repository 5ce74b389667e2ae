export {
  getClosingHourForCurrentDay,
  getHourForCurrentDay,
  getOpeningHourForCurrentDay,
  isStoreOpen,
} from './hours/storeHours';
export type { Position, Store } from './Store';
