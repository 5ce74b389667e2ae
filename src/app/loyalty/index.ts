export { ZoltProvider } from './ZoltProvider';
