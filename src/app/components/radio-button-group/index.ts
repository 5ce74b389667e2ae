import { RadioButton } from './RadioButton';
import { RadioButtonProvider } from './RadioButtonProvider';
import { DivisorRadioButton, RadioButtonHeader, RadioLabel } from './radioButtonStyled';

export const RadioButtonGroup = {
  Provider: RadioButtonProvider,
  Button: RadioButton,
  Label: RadioLabel,
  Header: RadioButtonHeader,
  Divisor: DivisorRadioButton,
};
