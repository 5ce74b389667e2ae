export { App as default, type AppProps } from './root/App';
