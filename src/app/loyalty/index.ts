export { ZoltOneClickType, ZoltProvider } from './ZoltProvider';
