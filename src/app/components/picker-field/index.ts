export { PickerField, type PickerFieldProps } from './PickerField';
export { PickerSelection } from './PickerSelection';
export * from './PickerStyled';
export { PickerWindowIOS } from './PickerWindowIOS';
export type { PickerItem, PickerValue } from './usePicker';
