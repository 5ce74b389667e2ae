export { backend } from './backend';
export { renderApp, startApp } from './renderApp';
