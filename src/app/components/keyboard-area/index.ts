export { KeyboardArea } from './KeyboardArea';
export { useKeyboardTop } from './useKeyboardTop';
