export { App } from './App';
export { answerInBackground } from './answerInBackground';
export { withAppProviders } from './withAppProviders';
