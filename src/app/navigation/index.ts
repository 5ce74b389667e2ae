export { App } from './App';
export { withAppProviders } from './withAppProviders';
