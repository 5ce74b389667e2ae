export { FloatingLabel } from './FloatingLabel';
export { type FrameLook, frameColor } from './frameColor';
export { InputLabelOverField, type InputLabelOverFieldProps } from './InputLabelOverField';
