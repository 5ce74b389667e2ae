export { backend } from './backend';
export { logInAbove, renderApp, startApp } from './renderApp';
