export { askForLocation } from './askForLocation';
export { type DeviceLocation, LocationProvider } from './LocationProvider';
export { useDevicePosition } from './useDevicePosition';
