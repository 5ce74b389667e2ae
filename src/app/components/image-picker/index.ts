export { ImagePicker } from './ImagePicker';
export { ModalImageZoom } from './ModalImageZoom';
export { strings as photoTexts } from './strings';
