export { CepInput } from './CepInput';
export { IconText } from './IconText';
export { ModalOneFieldForm } from './ModalOneFieldForm';
export { Toast } from './Toast';
