export { AutoFormSample } from './AutoFormSample';
