export { AddressProvider } from './state/AddressProvider';
export { ScheduleProvider } from './state/ScheduleProvider';
