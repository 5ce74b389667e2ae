export { App } from './App';
export { prefetchPackageLayer } from './startPackageLayer';
export { withAppProviders } from './withAppProviders';
