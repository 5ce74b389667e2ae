export { ImageWithButton } from './ImageWithButton';
