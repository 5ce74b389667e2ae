export { ImagePicker } from './ImagePicker';
export { ModalImageZoom } from './ModalImageZoom';
