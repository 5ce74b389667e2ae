import { use, useState } from 'react';
import { addTestId } from '~/app/core/format';
import { Localized, PASSOWRD_MAX_LENGTH, PASSOWRD_MIN_LENGTH } from '~/app/core/texts';
import { AssetImage } from '../asset-image';
import { FieldLabelContext } from '../form';
import { Pulse } from '../pulse';
import { TouchableOpacityIcon } from '../touchable';
import { TextField, type TextFieldProps } from './TextField';

type PasswordFieldProps = Omit<
  TextFieldProps,
  'type' | 'textContentType' | 'mask' | 'secureTextEntry' | 'autoCapitalize' | 'children'
> & {
  /** The customer chooses it here, so the phone may suggest one and keep it. */
  isNew?: boolean;
};

const newPassword = {
  maxLength: PASSOWRD_MAX_LENGTH,
  textContentType: 'newPassword',
  passwordRules: `minlength: ${PASSOWRD_MIN_LENGTH}; maxlength: ${PASSOWRD_MAX_LENGTH};`,
} as const;

/** A password input whose eye button shows or hides the text. */
export function PasswordField({ isNew, ...props }: PasswordFieldProps) {
  const fieldLabel = use(FieldLabelContext);
  const [secure, setSecure] = useState(true);
  const [wasPressed, setWasPressed] = useState(false);
  const label = Localized.strings.automationTestId.passwordHidden(secure);

  const toggle = () => {
    setSecure(!secure);
    setWasPressed(true);
  };
  return (
    <TextField
      {...props}
      {...(isNew && newPassword)}
      type={TextField.Type.Password}
      secureTextEntry={secure}
      autoCapitalize="none"
      // A keyboard would learn a password that is shown.
      autoCorrect={false}
    >
      <TouchableOpacityIcon
        accessibilityLabel={label}
        accessibilityHint={fieldLabel}
        disabled={props.editable === false}
        onPress={toggle}
        style={{ alignSelf: 'center' }}
        {...addTestId(label)}
      >
        <Pulse beat={secure} idle={!wasPressed} duration={500}>
          <AssetImage value={secure ? 'icon.atomic.eyeOpen' : 'icon.atomic.eyeClose'} type="secondary" />
        </Pulse>
      </TouchableOpacityIcon>
    </TextField>
  );
}
