export { openAccelerator } from './openAccelerator';
