export { type DeviceLocation, LocationProvider } from './LocationProvider';
