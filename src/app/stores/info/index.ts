export { StoreAddress } from './StoreAddress';
export { StoreInfo } from './StoreInfo';
export { StoreName } from './StoreName';
export { StoreSchedule } from './StoreSchedule';
