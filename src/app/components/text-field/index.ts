export { IconTextField } from './IconTextField';
export { PasswordField } from './PasswordField';
export { TextField, type TextFieldProps } from './TextField';
export {
  IconContainer,
  TextFieldLoadingStyled,
  TextFieldLoadingWrapperStyled,
  TextFieldStyled,
  TextFieldWrapperStyled,
} from './TextFieldStyled';
export { TextFieldType, type TextFieldTypeConfig } from './textFieldType';
