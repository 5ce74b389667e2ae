export { DateTimePickerField } from './DateTimePickerField';
export type { DateTimePickerFieldProps } from './dateText';
