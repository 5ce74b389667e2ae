export { askForLocation } from './askForLocation';
export { type DeviceLocation, LocationProvider } from './LocationProvider';
export { offerLocationSettings } from './offerLocationSettings';
