export { FloatingLabel } from './FloatingLabel';
export { type FrameLook, frameLine } from './frameLine';
export { InputLabelOverField, type InputLabelOverFieldProps } from './InputLabelOverField';
