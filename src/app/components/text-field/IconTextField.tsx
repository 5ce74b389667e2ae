import { use } from 'react';
import { View } from 'react-native';
import { AssetImage } from '../asset-image';
import { FormFieldContext } from '../form';
import { TextField, type TextFieldProps } from './TextField';

interface IconTextFieldProps extends Omit<TextFieldProps, 'children'> {
  /** Path of the picture in a field that was validated without errors. */
  successIcon?: string;
  alertIcon?: string;
}

/** A text field that shows by an icon how its validation went. */
export function IconTextField({ successIcon, alertIcon, ...props }: IconTextFieldProps) {
  const field = use(FormFieldContext);
  const hasError = Boolean(field?.errors.length);
  const icon = hasError ? alertIcon : field?.touched && successIcon;
  return (
    <TextField {...props}>
      {icon && (
        <View style={{ alignSelf: 'center', paddingRight: 12 }}>
          <AssetImage value={icon} size="xsmall" />
        </View>
      )}
    </TextField>
  );
}
