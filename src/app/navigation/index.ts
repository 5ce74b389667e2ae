export { App } from './App';
export { prepareHome } from './registry';
export { prefetchPackageLayer } from './startPackageLayer';
export { withAppProviders } from './withAppProviders';
