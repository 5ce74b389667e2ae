import { Form, Validators } from '~/app/components/form';
import { VSeparator } from '~/app/components/layout';
import { RadioField } from '~/app/components/radio-field';
import { TextField } from '~/app/components/text-field';
import { formatPhone } from '~/app/core/format';
import type { User } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { SignUpTextField } from './SignUpTextField';

/** "05/03/1990" for "1990-03-05" */
const toShownDay = (day?: string | null) => day?.slice(0, 10).split('-').reverse().join('/');

/** Who joins the programme. */
export function PersonalFields({ user }: { user?: User }) {
  const { name, email, phoneMobile, birthdate, gender } = Localized.strings.form;
  const { Required } = Validators;
  return (
    <>
      <SignUpTextField
        name="name"
        label={name.label}
        placeholder={name.placeholder}
        value={user?.name}
        validators={[
          Required(name.required),
          Validators.HasTwoWords(name.pattern),
          Validators.Name(name.forbiddenCharacters),
        ]}
      />
      <SignUpTextField
        name="email"
        label={email.label}
        placeholder={email.placeholder}
        value={user?.email}
        type={TextField.Type.Email}
        autoCapitalize="none"
        validators={[Required(email.required), Validators.IsEmail(email.pattern)]}
      />
      <SignUpTextField
        name="phoneMobile"
        label={phoneMobile.label}
        placeholder={phoneMobile.placeholder}
        value={formatPhone(user?.phoneMobile)}
        type={TextField.Type.CellPhone}
        validators={[Required(phoneMobile.required), Validators.IsPhone(phoneMobile.pattern)]}
      />
      <SignUpTextField
        name="birthdate"
        label={Localized.strings.pbm.signUp.birthdate}
        placeholder={Localized.strings.form.date}
        value={toShownDay(user?.birthdate)}
        type={TextField.Type.Date}
        validators={[Validators.Birthdate(birthdate.pattern)]}
      />
      <Form.Field
        name="gender"
        label={gender.label()}
        initialValue={user?.gender ?? undefined}
        validators={[Required(gender.required)]}
      >
        <RadioField id={1}>{gender.female}</RadioField>
        <RadioField id={2}>{gender.male}</RadioField>
      </Form.Field>
      <VSeparator />
    </>
  );
}
