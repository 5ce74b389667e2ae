export { map } from './map';
export { pdf } from './pdf';
