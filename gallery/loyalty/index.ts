export { buttons } from './buttons';
