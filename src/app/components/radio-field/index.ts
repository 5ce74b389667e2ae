export { RadioField, RadioFieldPressType, type RadioFieldProps } from './RadioField';
export { RadioFieldImage, RadioFieldImage as RadioButton } from './RadioFieldImage';
