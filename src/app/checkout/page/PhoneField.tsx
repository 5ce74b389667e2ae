import { View } from 'react-native';
import { InputLabelOverField } from '~/app/components/field-label';
import { Form, Validators } from '~/app/components/form';
import { TextField } from '~/app/components/text-field';
import { H1 } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { formatPhone } from '~/app/core/format';
import { UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';

/** Where the courier calls. */
export function PhoneField() {
  const { label, pattern, required } = Localized.strings.form.phoneMobile;
  const { user } = Container.get(UserProvider).state;
  return (
    <Ground>
      <H1>{Localized.strings.checkout.followOrder}</H1>
      <Form.Field
        name="phone_number"
        initialValue={formatPhone(user?.phoneMobile ?? '')}
        validators={[Validators.Required(required), Validators.IsPhone(pattern)]}
      >
        <InputLabelOverField label={label}>
          <TextField type={TextField.Type.CellPhone} placeholder=" " />
        </InputLabelOverField>
      </Form.Field>
    </Ground>
  );
}

const Ground = styled(View)(({ color, spacing }) => ({
  marginTop: spacing.small,
  padding: spacing.gutter,
  backgroundColor: color.white,
}));
